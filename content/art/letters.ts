import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Font } from "opentype.js";
import { gradient, path, type Stops } from "./svg";

const FILES = {
    brush: "ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff",
    print: "noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff",
};
const fonts = new Map<string, Font>();

function font(name: keyof typeof FILES): Font {
    let found = fonts.get(name);
    if (!found) {
        // Loaded when letters are first drawn. The package's module and script versions export different names.
        const { parse } = createRequire(import.meta.url)("opentype.js") as typeof import("opentype.js");
        const data = readFileSync(`node_modules/@fontsource/${FILES[name]}`);
        found = parse(data.buffer.slice(data.byteOffset, data.byteOffset + data.byteLength));
        fonts.set(name, found);
    }
    return found;
}

export interface Lettering {
    font?: keyof typeof FILES;
    size: number;
    /** Distance added between letters. */
    gap?: number;
    /** Letters below each other. */
    upright?: boolean;
}

/** The outlines of a text that is centred at x, with its baseline at y. */
export function letters(text: string, x: number, y: number, { font: name = "brush", size, gap = 0, upright = false }: Lettering): string {
    const face = font(name);
    const glyphs = [...text].map(letter => {
        const glyph = face.charToGlyph(letter);
        if (!glyph.index) throw new Error(`the font "${name}" has no "${letter}"`);
        return { glyph, w: ((glyph.advanceWidth ?? 0) / face.unitsPerEm) * size };
    });
    let left = upright ? 0 : x - (glyphs.reduce((sum, one) => sum + one.w, 0) + gap * (glyphs.length - 1)) / 2;
    let base = y;
    return glyphs
        .map(({ glyph, w }) => {
            const d = glyph.getPath(upright ? x - w / 2 : left, base, size).toPathData(1);
            if (upright) base += size + gap;
            else left += w + gap;
            return d;
        })
        .join("");
}

/** Letters with an ink outline, lit from above. */
export function inked(d: string, fill: Stops, ink: string, width: number): string {
    const edge = { stroke: ink, "stroke-width": width, "stroke-linejoin": "round" };
    return path(d, ink, { ...edge, transform: `translate(0 ${Math.max(1, width * 0.3)})` }) + path(d, ink, edge) + path(d, gradient(fill));
}
