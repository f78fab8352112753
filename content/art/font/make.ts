import { readFileSync } from "node:fs";
import subsetFont from "subset-font";
import type { Job, Made } from "../../jobs";
import { addGlyphs } from "./addGlyphs";
import { FONT, findRareGlyphs } from "./glyphs";

/** A subset of the game's font with these characters only; others, which players type, fall back to their system's fonts. */
export async function make(job: Job): Promise<Made[]> {
    const text = job.arg as string;
    const main = await subsetFont(readFileSync(FONT), text, { targetFormat: "sfnt" });
    const rare = [...findRareGlyphs(text).values()].filter(glyph => glyph !== null);
    return [{ file: "game.woff2", data: await subsetFont(addGlyphs(main, text, rare), text, { targetFormat: "woff2" }) }];
}

export const outline = (): Made[] => [];
