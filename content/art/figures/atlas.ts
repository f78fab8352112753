import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { ClipAtlas } from "../../../src/engine/ResourceList";
import type { Action } from "./actions";
import { crimson } from "./draw/colour";
import { INK, picture, type View } from "./draw/svg";
import type { Look } from "./look";
import { rigOf } from "./rig";

/** One clip of an atlas. */
export interface Clip {
    look: Look;
    action: Action;
    /** Stage pixels for one unit of the drawing. */
    size: number;
    red?: boolean;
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

/** What a figure may fill around its ground point, with weapons, trails and capes. */
const SPACE: View = { x: -215, y: -265, w: 430, h: 315 };
const GAP = 2;

/** Draws every moment of the clips once and packs the pictures; `density` is the number of pixels for a stage pixel. */
export async function clipAtlas(
    clips: Record<string, Clip>,
    density: number,
): Promise<{ atlas: ClipAtlas; image: Buffer; w: number; h: number }> {
    const frames: Frame[] = [];
    const drawn = new Map<string, number>();
    const atlas: ClipAtlas = { scale: density, frames: [], clips: {} };
    const show = (clip: Clip, time: number): number => {
        const content = rigOf(clip.look).draw(clip.action, time, contourAt(clip.size));
        const svg = clip.red ? enemyColours(content) : content;
        const key = `${clip.size}${svg}`;
        const shown = drawn.get(key) ?? frames.push(render(svg, clip.size * density)) - 1;
        drawn.set(key, shown);
        return shown;
    };
    for (const [name, clip] of Object.entries(clips)) {
        const times = ticks(clip);
        const shown = new Map(Array.from(new Set(times), time => [time, show(clip, time)]));
        atlas.clips[name] = times.map(time => shown.get(time)!);
    }
    const { w, h } = pack(frames);
    atlas.frames = frames.map(({ x, y, w, h, left, top }) => [x, y, w, h, left / density, top / density]);
    const sheet = Buffer.alloc(w * h * 4);
    for (const frame of frames)
        for (let row = 0; row < frame.h; row++)
            frame.pixels.copy(sheet, ((frame.y + row) * w + frame.x) * 4, row * frame.w * 4, (row + 1) * frame.w * 4);
    const image = await sharp(sheet, { raw: { width: w, height: h, channels: 4 } })
        .webp(WEBP)
        .toBuffer();
    return { atlas, image, w, h };
}

/** What moment of its action a clip shows in each thirtieth of a second. */
export function ticks({ look, action }: Clip): number[] {
    const { pictures, hold = 1, loop } = rigOf(look).timing(action);
    return Array.from({ length: pictures * hold }, (_, i) => Math.floor(i / hold) / (loop ? pictures : Math.max(1, pictures - 1)));
}

export const WEBP = { quality: 74, alphaQuality: 50, effort: 4 };

/** The contour keeps its width on the stage, so it grows in a figure that is shown small. */
export const contourAt = (size: number): number => Math.round(Math.min(9, Math.max(6, 3.2 / size)) * 10) / 10;

const enemyColours = (svg: string): string =>
    svg.replace(/([#_])([0-9a-f]{6})\b/g, (whole, mark, hex) => (whole === INK ? whole : mark + crimson(`#${hex}`).slice(1)));

/** A picture cut to what it shows, its colours no longer multiplied by their alpha. */
function render(content: string, scale: number): Frame {
    const image = new Resvg(picture(content, SPACE, scale), { font: { loadSystemFonts: false } }).render();
    const { width, height, pixels } = image;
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
    return { pixels: cut, w, h, left: left + SPACE.x * scale, top: top + SPACE.y * scale, x: 0, y: 0 };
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
    if (right < left) throw new Error("an empty picture");
    return [left, top, right, bottom];
}

/** Rows of falling height, in the width that wastes least. */
function pack(frames: Frame[]): { w: number; h: number } {
    const order = [...frames].sort((a, b) => b.h - a.h || b.w - a.w);
    const widest = Math.max(...order.map(({ w }) => w)) + GAP;
    let best = { w: 0, h: 0, cost: Number.POSITIVE_INFINITY };
    for (let w = Math.max(256, widest); w <= 2048; w += 32) {
        const h = place(order, w);
        const cost = w * h * (1 + Math.abs(w - h) / 8000);
        if (h <= 4096 && cost < best.cost) best = { w, h, cost };
    }
    place(order, best.w);
    return best;
}

function place(order: Frame[], width: number): number {
    let [x, y, row] = [0, 0, 0];
    for (const frame of order) {
        if (x + frame.w + GAP > width) {
            [x, y, row] = [0, y + row, 0];
        }
        [frame.x, frame.y] = [x + GAP / 2, y + GAP / 2];
        x += frame.w + GAP;
        row = Math.max(row, frame.h + GAP);
    }
    return y + row;
}
