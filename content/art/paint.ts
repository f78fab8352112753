import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";

const SMALL = 240;

/** The picture of an SVG text: PNG for what shares a sheet later, WebP for files of their own. */
export async function paint(svg: string, scale: number, format: "png" | "webp"): Promise<Uint8Array> {
    const drawn = new Resvg(svg, { fitTo: { mode: "zoom", value: scale }, font: { loadSystemFonts: false } }).render();
    const png = drawn.asPng();
    if (format === "png") return png;
    // Small files are soft light that is stretched over the stage: there the squares of lossy compression would be seen.
    const quality = drawn.width <= SMALL ? { lossless: true } : { quality: 90, alphaQuality: 95 };
    return sharp(png)
        .webp({ ...quality, effort: 4 })
        .toBuffer();
}
