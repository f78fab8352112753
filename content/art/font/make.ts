import { readFileSync } from "node:fs";
import subsetFont from "subset-font";
import type { Job, Made } from "../../jobs";

export const FONT = "node_modules/@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff2";

/** The game's font with the wanted characters only; others fall back to the player's system. */
export async function make(job: Job): Promise<Made[]> {
    return [{ file: "game.woff2", data: await subsetFont(readFileSync(FONT), job.arg as string, { targetFormat: "woff2" }) }];
}

export const outline = (): Made[] => [];
