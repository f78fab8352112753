import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { ClipAtlas } from "../../src/engine/ResourceList";
import type { Made } from "../jobs";

/** One frame of a clip: an SVG document, and the distance of its upper left corner from the clip's origin in pixels. */
export interface Still {
    svg: string;
    left: number;
    top: number;
}

interface Frame {
    pixels: Buffer;
    w: number;
    h: number;
    left: number;
    top: number;
    x: number;
    y: number;
}

const GAP = 2;

/**
 * Renders every different frame once and packs them into an atlas; a clip lists its frame for each thirtieth of a second.
 * `density` is the number of pixels for a stage unit. `quality` is that of the WebP file; clips that are seen only briefly need less.
 */
export async function clipAtlas(
    clips: Record<string, Still[]>,
    density: number,
    quality = 74,
): Promise<{ atlas: ClipAtlas; image: Buffer; w: number; h: number }> {
    const frames: Frame[] = [];
    const drawn = new Map<string, number>();
    const atlas: ClipAtlas = { scale: density, frames: [], clips: {} };
    for (const [name, stills] of Object.entries(clips)) {
        atlas.clips[name] = stills.map(still => {
            const shown = drawn.get(still.svg) ?? frames.push(render(still)) - 1;
            drawn.set(still.svg, shown);
            return shown;
        });
        if (atlas.clips[name].every(shown => frames[shown].w === 1)) throw new Error(`nothing to be seen in "${name}"`);
    }
    const { w, h } = pack(frames);
    atlas.frames = frames.map(({ x, y, w, h, left, top }) => [x, y, w, h, left / density, top / density]);
    const sheet = Buffer.alloc(w * h * 4);
    for (const frame of frames)
        for (let row = 0; row < frame.h; row++)
            frame.pixels.copy(sheet, ((frame.y + row) * w + frame.x) * 4, row * frame.w * 4, (row + 1) * frame.w * 4);
    const image = await sharp(sheet, { raw: { width: w, height: h, channels: 4 } })
        .webp({ quality, alphaQuality: quality - 24, effort: 4 })
        .toBuffer();
    return { atlas, image, w, h };
}

/** The two halves of an atlas, as files of a folder. */
export const clipFiles = (folder: string, key: string, atlas: ClipAtlas, image: Uint8Array, w: number, h: number): Made[] => [
    { file: `${folder}/${key}.json`, data: Buffer.from(JSON.stringify(atlas)), entry: { key: `${key}_json`, type: "json" } },
    {
        file: `${folder}/${key}.webp`,
        data: image,
        entry: { key: `${key}_png`, type: "image", scale: atlas.scale, w: w / atlas.scale, h: h / atlas.scale },
    },
];

/** The same without drawing: every clip has its length, and a single transparent pixel as its frame. */
export function clipOutline(folder: string, key: string, lengths: Record<string, number>): Made[] {
    const clips = Object.fromEntries(Object.entries(lengths).map(([name, length]) => [name, Array<number>(length).fill(0)]));
    return clipFiles(folder, key, { scale: 1, frames: [[0, 0, 1, 1, 0, 0]], clips }, new Uint8Array(), 1, 1);
}

/** Renders a frame, trims its transparent borders (an empty one becomes a single pixel) and converts premultiplied to straight alpha. */
function render(still: Still): Frame {
    const { width, height, pixels } = new Resvg(still.svg, { font: { loadSystemFonts: false } }).render();
    const [left, top, right, bottom] = bounds(pixels, width, height);
    const [w, h] = [right - left + 1, bottom - top + 1];
    const cut = Buffer.alloc(w * h * 4);
    for (let y = 0; y < h; y++)
        for (let x = 0; x < w; x++) {
            const from = ((y + top) * width + x + left) * 4;
            const to = (y * w + x) * 4;
            const alpha = pixels[from + 3];
            if (!alpha) continue;
            for (let i = 0; i < 3; i++) cut[to + i] = Math.min(255, (pixels[from + i] * 255) / alpha);
            cut[to + 3] = alpha;
        }
    return { pixels: cut, w, h, left: left + still.left, top: top + still.top, x: 0, y: 0 };
}

function bounds(pixels: Buffer, width: number, height: number): [left: number, top: number, right: number, bottom: number] {
    let [left, top, right, bottom] = [width, height, 0, 0];
    for (let y = 0; y < height; y++)
        for (let x = 0; x < width; x++)
            if (pixels[(y * width + x) * 4 + 3] > 3) {
                if (x < left) left = x;
                if (x > right) right = x;
                if (y < top) top = y;
                if (y > bottom) bottom = y;
            }
    return right < left ? [0, 0, 0, 0] : [left, top, right, bottom];
}

/** Places the frames in rows, the highest first, and chooses the width that wastes the least space. */
function pack(frames: Frame[]): { w: number; h: number } {
    const order = [...frames].sort((a, b) => b.h - a.h || b.w - a.w);
    const widest = Math.max(...order.map(({ w }) => w)) + GAP;
    let best = { w: 0, h: 0, cost: Number.POSITIVE_INFINITY };
    for (let w = Math.max(256, widest); w <= Math.max(2048, widest); w += 32) {
        const h = place(order, w);
        const cost = w * h * (1 + Math.abs(w - h) / 8000);
        if (h <= 4096 && cost < best.cost) best = { w, h, cost };
    }
    if (!best.w) throw new Error("too much for one picture");
    place(order, best.w);
    return best;
}

function place(order: Frame[], width: number): number {
    let [x, y, row] = [0, 0, 0];
    for (const frame of order) {
        if (x + frame.w + GAP > width) [x, y, row] = [0, y + row, 0];
        [frame.x, frame.y] = [x + GAP / 2, y + GAP / 2];
        x += frame.w + GAP;
        row = Math.max(row, frame.h + GAP);
    }
    return y + row;
}
