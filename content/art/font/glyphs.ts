import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Font, Glyph } from "opentype.js";

// The module and its script form export different names.
const { parse } = createRequire(import.meta.url)("opentype.js") as typeof import("opentype.js");

/** The font package consists of one large file and a hundred small ones with rare characters. */
const MAIN = "chinese-simplified";
const FOLDER = "node_modules/@fontsource/noto-sans-sc";
const fileOf = (part: string): string => `${FOLDER}/files/noto-sans-sc-${part}-700-normal.woff`;
export const FONT = `${fileOf(MAIN)}2`;

/** A point of an outline in thousandths of the font's size, y upwards from the baseline. With `bends` it is a control point of a curve. */
export interface Point {
    x: number;
    y: number;
    bends: boolean;
}
export interface RareGlyph {
    letter: string;
    width: number;
    contours: Point[][];
}

/** Glyphs that no file has, as outlines of points; "~" marks control points of curves. */
const DRAWN: Record<string, string> = {
    "◈": "500,868 988,380 500,-108 12,380|500,740 140,380 500,20 860,380|500,620 740,380 500,140 260,380",
    "✔": "70,380 195,490 385,265 800,800 930,700 400,-40",
    "❌": "500,510 730,740 860,610 630,380 860,150 730,20 500,250 270,20 140,150 370,380 140,610 270,740",
    "💗": "500,0 ~90,330 90,550 ~90,760 290,760 ~430,760 500,630 ~570,760 710,760 ~910,760 910,550 ~910,330",
};

/** Characters that the large file lacks, with their glyphs; null for those that no file has. */
export function findRareGlyphs(text: string): Map<string, RareGlyph | null> {
    const main = read(MAIN);
    const rare = [...new Set(text)].filter(letter => letter > " " && !main.charToGlyphIndex(letter));
    return new Map(rare.map(letter => [letter, find(letter)]));
}

function find(letter: string): RareGlyph | null {
    if (DRAWN[letter]) return { letter, width: 1000, contours: DRAWN[letter].split("|").map(one => one.split(" ").map(pointOf)) };
    for (const part of partsWith(letter.codePointAt(0)!)) {
        const glyph = read(part).charToGlyph(letter);
        if (glyph.index) return { letter, width: glyph.advanceWidth ?? 1000, contours: contoursOf(glyph) };
    }
    return null;
}

function pointOf(text: string): Point {
    const [x, y] = text.replace("~", "").split(",").map(Number);
    return { x, y, bends: text.startsWith("~") };
}

const fonts = new Map<string, Font>();

function read(part: string): Font {
    const font = fonts.get(part) ?? parseFont(readFileSync(fileOf(part)));
    fonts.set(part, font);
    return font;
}

export const parseFont = (data: Buffer): Font =>
    parse(data.buffer.slice(data.byteOffset, data.byteOffset + data.byteLength) as ArrayBuffer);

/** The files whose Unicode range includes the character, which they may lack all the same. */
function partsWith(code: number): string[] {
    const ranges: Record<string, string> = JSON.parse(readFileSync(`${FOLDER}/unicode.json`, "utf8"));
    const holds = (range: string): boolean => {
        const [from, to = from] = range
            .replace("U+", "")
            .split("-")
            .map(hex => Number.parseInt(hex, 16));
        return code >= from && code <= to;
    };
    return Object.keys(ranges)
        .filter(part => ranges[part].split(",").some(holds))
        .map(part => part.replace(/[[\]]/g, ""));
}

function contoursOf({ path }: Glyph): Point[][] {
    const contours: Point[][] = [];
    for (const command of path.commands) {
        if (command.type === "Z") continue;
        if (command.type === "M") contours.push([]);
        const contour = contours[contours.length - 1];
        if (command.type === "Q") contour.push({ x: command.x1, y: command.y1, bends: true });
        contour.push({ x: command.x, y: command.y, bends: false });
    }
    return contours;
}
