import sharp from "sharp";
import type { Job, Made } from "../../jobs";
import { paint } from "../paint";
import { TITLE } from "../scenes/title";
import { svg } from "../svg";

/** The gate in the middle of the title's picture. */
const GATE = { left: 944, top: 340, width: 512, height: 512 };

export async function make({ key }: Job): Promise<Made[]> {
    const title = await paint(svg(TITLE.w, TITLE.h, TITLE.draw()), 2, "png");
    return [{ file: `${key}.png`, data: await sharp(title).extract(GATE).png({ palette: true }).toBuffer() }];
}

/** No files, as only browsers show it. */
export const outline = (): Made[] => [];
