import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";

/** The picture of an SVG text: PNG for what shares a sheet later, WebP for files of their own. */
export async function paint(svg: string, scale: number, format: "png" | "webp"): Promise<Uint8Array> {
    const png = new Resvg(svg, { fitTo: { mode: "zoom", value: scale }, font: { loadSystemFonts: false } }).render().asPng();
    return format === "png" ? png : sharp(png).webp({ quality: 90, alphaQuality: 95, effort: 4 }).toBuffer();
}
