/*
 * Encodes a wave to MP3 in blocks with one shared encoder. Nothing is awaited between `configure`
 * and `finalize`, so two calls cannot mix their data.
 */
import { createMp3Encoder } from "wasm-media-encoders";
import { RATE, type Wave } from "./signal";

const encoder = createMp3Encoder();

/** A constant bit rate lets players know the duration. */
export async function encode(wave: Wave, bitrate: 64 | 80 | 96): Promise<Uint8Array> {
    const mp3 = await encoder;
    mp3.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: wave.length as 1 | 2, bitrate });
    const parts: Uint8Array[] = [];
    const step = 1152 * 64;
    // `slice` copies each result, because the encoder returns a view of memory that it uses again.
    for (let i = 0; i < wave[0].length; i += step)
        parts.push(mp3.encode(wave.map(channel => channel.subarray(i, i + step)) as never).slice());
    parts.push(mp3.finalize().slice());
    return Buffer.concat(parts);
}
