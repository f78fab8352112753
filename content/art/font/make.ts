import { readFileSync } from "node:fs";
import subsetFont from "subset-font";
import type { Job, Made } from "../../jobs";
import { addSigns } from "./addSigns";
import { FONT, findSigns } from "./signs";

/** The game's font with the wanted characters only; what players type beside them falls back to their system's. */
export async function make(job: Job): Promise<Made[]> {
    const text = job.arg as string;
    const main = await subsetFont(readFileSync(FONT), text, { targetFormat: "sfnt" });
    const rare = [...findSigns(text).values()].filter(sign => sign !== null);
    return [{ file: "game.woff2", data: await subsetFont(addSigns(main, text, rare), text, { targetFormat: "woff2" }) }];
}

export const outline = (): Made[] => [];
