import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";

const SMALL = 240;

/** Renders an SVG: to PNG for pictures that are packed into a sprite sheet later, to WebP for files of their own. */
export async function paint(svg: string, scale: number, format: "png" | "webp"): Promise<Uint8Array> {
    const drawn = new Resvg(svg, { fitTo: { mode: "zoom", value: scale }, font: { loadSystemFonts: false } }).render();
    const png = drawn.asPng();
    if (format === "png") return png;
    // Small pictures are soft light that is stretched over the stage, where compression artefacts would be seen.
    const quality = drawn.width <= SMALL ? { lossless: true } : { quality: 90, alphaQuality: 95 };
    return sharp(png)
        .webp({ ...quality, effort: 4 })
        .toBuffer();
}
