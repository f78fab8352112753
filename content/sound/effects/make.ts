/*
 * Turns a job into its output: the key "takes" stores its argument as JSON, and other keys are
 * recorded and encoded as mp3.
 */
import type { Job, Made } from "../../jobs";
import { encode } from "../mp3";
import type { Effect } from "./Effect";
import { record } from "./record";

/**
 * `arg` is cast without a check, so a job with another key than "takes" must carry an Effect. A
 * recording of length above 1 is encoded with 96, else with 64.
 */
export async function make({ key, arg }: Job): Promise<Made[]> {
    if (key === "takes") return [{ file: "audio/takes.json", data: Buffer.from(JSON.stringify(arg)) }];
    const wave = await record(arg as Effect);
    return [{ file: `audio/${key}.mp3`, data: await encode(wave, wave.length > 1 ? 96 : 64) }];
}

/** No files, as tests play no sound. */
export const outline = (): Made[] => [];
