import { createCanvas, loadImage } from "@napi-rs/canvas";
import sharp from "sharp";
import type { Job, Made } from "../../jobs";
import { SCALE, type Sheet } from "./layOut";

export async function make(job: Job): Promise<Made[]> {
    const { w, h, clean, pictures } = job.arg as Sheet;
    const canvas = createCanvas(w * SCALE, h * SCALE);
    const context = canvas.getContext("2d");
    for (const { x, y, path } of Object.values(pictures)) {
        if (!path) continue;
        const picture = await loadImage(path);
        const left = x * SCALE;
        const top = y * SCALE;
        // Repeats each picture's edge around it, as texture filtering also reads the neighbouring pixels.
        for (const [dx, dy] of [
            [-1, 0],
            [1, 0],
            [0, -1],
            [0, 1],
        ])
            context.drawImage(picture, left + dx, top + dy);
        context.clearRect(left, top, picture.width, picture.height);
        context.drawImage(picture, left, top);
    }
    const pixels = sharp(Buffer.from(context.getImageData(0, 0, canvas.width, canvas.height).data), {
        raw: { width: canvas.width, height: canvas.height, channels: 4 },
    });
    const format = clean ? { lossless: true } : { quality: 78, alphaQuality: 70, smartSubsample: true };
    return [{ ...describe(job), data: await pixels.webp({ ...format, effort: 6 }).toBuffer() }];
}

export const outline = (job: Job): Made[] => [{ ...describe(job), data: new Uint8Array() }];

function describe(job: Job): Omit<Made, "data"> {
    const pictures = Object.entries((job.arg as Sheet).pictures).map(([key, { path: _, ...picture }]) => [key, picture]);
    return { file: `sheet/${job.key}.webp`, entry: { key: job.key, type: "sheet", scale: SCALE, pictures: Object.fromEntries(pictures) } };
}
