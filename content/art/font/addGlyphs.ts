/*
 * Rebuilds a font from copies of its tables: new outlines go behind the old ones, and offsets,
 * metrics and the character map are written anew before all is joined again. A new glyph's number
 * is the old count plus its place in the list, which the three rewritten tables rely on. The old
 * offset format and metric count must be read before the headers are overwritten, as they tell how
 * the old tables are laid out.
 */
import { type Point, parseFont, type RareGlyph } from "./glyphs";

/** Appends glyphs to a TrueType font. */
export function addGlyphs(data: Buffer, text: string, more: RareGlyph[]): Buffer {
    const tables = tablesOf(data);
    const font = parseFont(data);
    const count = font.glyphs.length;
    const head = tables.get("head")!;
    const old = tables.get("loca")!;
    const isLong = head.readInt16BE(50) === 1;
    // One more offset than glyphs, as each glyph ends where the next begins. The short format
    // stores half the offset, so 50 means byte 100.
    const places = Array.from({ length: count + 1 }, (_, i) => (isLong ? old.readUInt32BE(4 * i) : 2 * old.readUInt16BE(2 * i)));
    const added = more.map(({ contours }) => glyphOf(contours));
    const outlines = Buffer.concat([tables.get("glyf")!.subarray(0, places[count]), ...added]);
    for (const glyph of added) places.push(places[places.length - 1] + glyph.length);

    const widths = widthsOf(tables, count);
    for (const { width, contours } of more) widths.push([width, boxOf(contours)[0]]);

    const codes = new Map<number, number>();
    for (const letter of text) {
        // Glyph 0 stands for a missing character and gets no entry.
        const glyph = font.tables.cmap.glyphIndexMap[letter.codePointAt(0)!];
        if (glyph) codes.set(letter.codePointAt(0)!, glyph);
    }
    for (const [i, { letter }] of more.entries()) codes.set(letter.codePointAt(0)!, count + i);
    // One group for each character, as first code, last code and glyph; the format wants them in
    // ascending order.
    const groups = [...codes].sort(([a], [b]) => a - b).flatMap(([code, glyph]) => [code, code, glyph]);

    head.writeInt16BE(1, 50);
    tables.get("maxp")!.writeUInt16BE(widths.length, 4);
    tables.get("hhea")!.writeUInt16BE(widths.length, 34);
    tables.set("glyf", outlines);
    tables.set("loca", bytes(4, places));
    tables.set("hmtx", bytes(2, widths.flat()));
    const map = bytes(4, [16 + 4 * groups.length, 0, groups.length / 3, ...groups]);
    tables.set("cmap", Buffer.concat([bytes(2, [0, 1, 3, 10, 0, 12, 12, 0]), map]));
    return join(tables);
}

/** Advance width and left side bearing of every glyph; the table stores a width that the last ones share only once. */
function widthsOf(tables: Map<string, Buffer>, count: number): number[][] {
    const data = tables.get("hmtx")!;
    const last = tables.get("hhea")!.readUInt16BE(34) - 1;
    // Glyphs after the last full pair store only a bearing of 2 bytes. With last = 2, glyph 4
    // takes its width from byte 8 and its bearing from byte 8 + 4 + 2 = 14.
    return Array.from({ length: count }, (_, i) => [
        data.readUInt16BE(4 * Math.min(i, last)),
        data.readInt16BE(i <= last ? 4 * i + 2 : 4 * last + 4 + 2 * (i - last - 1)),
    ]);
}

function tablesOf(data: Buffer): Map<string, Buffer> {
    return new Map(
        Array.from({ length: data.readUInt16BE(4) }, (_, i) => {
            const entry = data.subarray(12 + 16 * i);
            const from = entry.readUInt32BE(8);
            return [entry.toString("latin1", 0, 4), Buffer.from(data.subarray(from, from + entry.readUInt32BE(12)))];
        }),
    );
}

/** Checksums stay 0, as the font is packed once more, which computes them. */
function join(tables: Map<string, Buffer>): Buffer {
    let from = 12 + 16 * tables.size;
    const entries: Buffer[] = [];
    // Fills the directory as a side effect, so it has to run before the concatenation. The
    // directory holds the length without padding, while the next offset counts it.
    const parts = [...tables].map(([name, data]) => {
        entries.push(Buffer.from(name, "latin1"), bytes(4, [0, from, data.length]));
        const part = padded(data);
        from += part.length;
        return part;
    });
    return Buffer.concat([bytes(2, [1, 0, tables.size, 0, 0, 0]), ...entries, ...parts]);
}

function glyphOf(contours: Point[][]): Buffer {
    const points = contours.flat();
    // Index of each contour's last point over all contours: 4 and 3 points give 3 and 6.
    const ends = contours.map((_, i) => contours.slice(0, i + 1).flat().length - 1);
    const steps = (axis: "x" | "y"): number[] => points.map((point, i) => point[axis] - (points[i - 1]?.[axis] ?? 0));
    return padded(
        Buffer.concat([
            bytes(2, [contours.length, ...boxOf(contours), ...ends, 0]),
            Buffer.from(points.map(({ bends }) => (bends ? 0 : 1))),
            bytes(2, [...steps("x"), ...steps("y")]),
        ]),
    );
}

function boxOf(contours: Point[][]): [left: number, bottom: number, right: number, top: number] {
    const xs = contours.flat().map(({ x }) => x);
    const ys = contours.flat().map(({ y }) => y);
    return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

/**
 * Fills up to a multiple of 4 bytes: 5 bytes get -5 & 3 = 3 zeros, 8 get none.
 */
const padded = (data: Buffer): Buffer => Buffer.concat([data, Buffer.alloc(-data.length & 3)]);

/** Numbers as big-endian integers of this size. */
function bytes(size: 2 | 4, numbers: number[]): Buffer {
    const data = Buffer.alloc(size * numbers.length);
    numbers.forEach((value, i) => {
        if (size === 2) data.writeUInt16BE(value & 0xffff, 2 * i);
        else data.writeUInt32BE(value, 4 * i);
    });
    return data;
}
