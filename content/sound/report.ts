import { loudest, loudness } from "./loudness";
import { transform } from "./room";
import { decibels, RATE, type Wave } from "./signal";

/** Measurements of a sound file as a browser decodes it. */
export interface Report {
    seconds: number;
    kilobytes: number;
    /** LUFS: of the whole track, or of an effect's loudest moment. */
    loud: number;
    /** Decibels. */
    peak: number;
    /** Effects: milliseconds of silence at the start. Tracks: the jump from the loop's end to its start; above 12 dB it clicks. */
    start: number;
    /** Level of each frequency band relative to the sum, in decibels: up to 200 Hz, 1 kHz, 3 kHz, 6 kHz and above. */
    bands: number[];
}

const BANDS = [200, 1000, 3000, 6000, RATE / 2];
/** Seconds at which the client starts playing: after the encoder's delay, or after the overlap of a track. */
const LEAD = 0.025;
const OVERLAP = 0.25;

export async function measure(url: string, loop: number): Promise<Report> {
    const file = await (await fetch(url)).arrayBuffer();
    const kilobytes = Math.round(file.byteLength / 1024);
    const buffer = await new OfflineAudioContext(2, 1, RATE).decodeAudioData(file);
    const wave = Array.from({ length: buffer.numberOfChannels }, (_, i) => buffer.getChannelData(i));
    const highest = Math.max(...wave.map(channel => channel.reduce((most, value) => Math.max(most, Math.abs(value)), 0)));
    return {
        seconds: buffer.duration,
        kilobytes,
        loud: loop ? loudness(wave) : loudest(wave),
        peak: decibels(highest ** 2),
        start: loop ? seam(wave[0], loop) : (wave[0].findIndex(value => Math.abs(value) > highest / 30) / RATE - LEAD) * 1000,
        bands: spectrum(wave),
    };
}

/** The jump from the loop's last sample to its first, relative to the usual difference between samples. */
function seam(signal: Float32Array, loop: number): number {
    const [start, end] = [OVERLAP, OVERLAP + loop].map(seconds => Math.round(seconds * RATE));
    let usual = 0;
    for (let i = start; i < start + 2000; i++) usual += (signal[i + 1] - signal[i]) ** 2 / 2000;
    return decibels((signal[start] - signal[end - 1]) ** 2 / usual);
}

function spectrum([signal]: Wave): number[] {
    const size = 4096;
    const powers = BANDS.map(() => 0);
    for (let start = 0; start < signal.length; start += size * Math.max(1, Math.floor(signal.length / size / 200))) {
        const real = new Float64Array(size);
        real.set(signal.subarray(start, start + size));
        const imaginary = new Float64Array(size);
        for (let i = 0; i < size; i++) real[i] *= Math.sin((Math.PI * i) / size) ** 2;
        transform(real, imaginary);
        for (let i = 1; i < size / 2; i++) powers[BANDS.findIndex(edge => (i * RATE) / size <= edge)] += real[i] ** 2 + imaginary[i] ** 2;
    }
    const sum = powers.reduce((all, one) => all + one, 0);
    return powers.map(power => decibels(power / sum));
}
