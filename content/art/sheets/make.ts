/*
 * Turns a job that holds a `Sheet` into one WebP picture and its resource entry. `make` pastes the
 * small pictures at their places, while `outline` returns the same file name and entry with empty
 * data and reads no picture. Both take these from `describe`, so they agree.
 */
import sharp from "sharp";
import type { Job, Made } from "../../jobs";
import { SCALE, type Sheet } from "./layOut";

/** Each picture's edge is repeated around it, as texture filtering also reads the neighbouring pixels. */
const EDGE = { top: 1, bottom: 1, left: 1, right: 1, extendWith: "copy" } as const;

export async function make(job: Job): Promise<Made[]> {
    const { w, h, clean, pictures } = job.arg as Sheet;
    // `x` and `y` are those of the picture without its repeated edge, hence the pixel less: x = 1
    // gives 1 * 2 - 1 = 1.
    const parts = Object.values(pictures)
        .filter(({ path }) => path)
        .map(async ({ x, y, path }) => ({
            input: await sharp(path).extend(EDGE).png().toBuffer(),
            left: x * SCALE - 1,
            top: y * SCALE - 1,
        }));
    const sheet = sharp({ create: { width: w * SCALE, height: h * SCALE, channels: 4, background: "#0000" } });
    const format = clean ? { lossless: true } : { quality: 78, alphaQuality: 70, smartSubsample: true };
    const data = await sheet
        .composite(await Promise.all(parts))
        .webp({ ...format, effort: 6 })
        .toBuffer();
    return [{ ...describe(job), data }];
}

export const outline = (job: Job): Made[] => [{ ...describe(job), data: new Uint8Array() }];

function describe(job: Job): Omit<Made, "data"> {
    // `path` serves the build alone and is left out of the entry.
    const pictures = Object.entries((job.arg as Sheet).pictures).map(([key, { path: _, ...picture }]) => [key, picture]);
    return { file: `sheet/${job.key}.webp`, entry: { key: job.key, type: "sheet", scale: SCALE, pictures: Object.fromEntries(pictures) } };
}
