import type { Job, Made } from "../../jobs";
import { encode } from "../mp3";
import { samples } from "../signal";
import { record } from "./record";
import type { Track } from "./Track";

/** Seconds of the loop's other end that the file repeats on both sides, since encoders and decoders add or lose samples there. */
const OVERLAP = 0.25;

export async function make({ key, arg }: Job): Promise<Made[]> {
    if (key === "loops") return [{ file: "music/loops.json", data: Buffer.from(JSON.stringify(arg)) }];
    const loop = await record(arg as Track);
    const over = samples(OVERLAP);
    const wave = loop.map(channel => {
        const longer = new Float32Array(channel.length + 2 * over);
        longer.set(channel.subarray(-over));
        longer.set(channel, over);
        longer.set(channel.subarray(0, over), over + channel.length);
        return longer;
    });
    return [{ file: `music/${key}.mp3`, data: await encode(wave, 80) }];
}

/** No files, as tests play no sound. */
export const outline = (): Made[] => [];
