/*
 * Turns effects, pictures and particles into files with their entries. An effect's clips become
 * one moment for each tick, cropped to what is drawn; the largest of them sets a common density,
 * at which they are rendered and packed into an atlas. Pictures and particles are drawn once,
 * centred on the origin, and particles get their settings as a second file. Outlines come from
 * clip lengths alone, without drawing anything.
 */
import { Resvg } from "@resvg/resvg-js";
import type { Job, Made } from "../../jobs";
import { clipAtlas, clipFiles, clipOutline, type Still } from "../atlas";
import { picture, type View } from "../figures/draw/svg";
import { paint } from "../paint";
import { definitionsOf } from "../svg";
import { EFFECTS } from "./all";
import type { EffectClip } from "./effect";
import { PARTICLES } from "./particles";
import { PICTURES } from "./pictures";

const SHARPNESS = 2;

export async function make({ key }: Job): Promise<Made[]> {
    if (EFFECTS[key]) {
        const clips = Object.entries(EFFECTS[key].clips).map(([name, clip]): [string, Moment[]] => [name, moments(clip)]);
        const density = sharpness(clips.flatMap(([, moments]) => moments));
        const drawn = clips.map(([name, moments]) => [name, moments.map(moment => still(moment, density))]);
        const { atlas, image, w, h } = await clipAtlas(Object.fromEntries(drawn), density, EFFECTS[key].fine ? 100 : 50);
        return clipFiles("effects", key, atlas, image, w, h);
    }
    const one = PICTURES[key] ?? PARTICLES[key];
    const view = { x: -one.w / 2, y: -one.h / 2, w: one.w, h: one.h };
    const content = one.draw();
    return files(key, await paint(picture(content, view, 1, definitionsOf(content)), SHARPNESS, "webp"));
}

export function outline({ key }: Job): Made[] {
    if (!EFFECTS[key]) return files(key, new Uint8Array());
    return clipOutline("effects", key, Object.fromEntries(Object.entries(EFFECTS[key].clips).map(([name, { length }]) => [name, length])));
}

function files(key: string, data: Uint8Array): Made[] {
    const { w, h } = PICTURES[key] ?? PARTICLES[key];
    const image: Made = { file: `effects/${key}.webp`, data, entry: { key: `${key}_png`, type: "image", scale: SHARPNESS, w, h } };
    if (PICTURES[key]) return [image];
    const settings = Buffer.from(JSON.stringify(PARTICLES[key].settings));
    return [image, { file: `effects/${key}.json`, data: settings, entry: { key: `${key}_json`, type: "json" } }];
}

/** A frame of the clip, and its bounds. */
export interface Moment {
    content: string;
    view: View;
}

/** A frame for each thirtieth of a second. Frames change more slowly when no part of the effect is new. */
export function moments({ length, hold, parts }: EffectClip): Moment[] {
    const shown: Moment[] = [];
    const steady = parts.every(({ from, to }) => to - from === length);
    while (shown.length < length) {
        const tick = shown.length;
        const now = parts.filter(({ from, to }) => tick >= from && tick < to);
        // A third of the hold is added so that a frame shows a moment shortly after its first
        // tick: with hold 2 a part of 20 ticks starts at 0.033, not 0. Holds above 3 could pass
        // the end, hence the cap at 1.
        const moment = fitted(now.map(({ from, to, art }) => art(Math.min(1, (tick - from + hold / 3) / (to - from)))).join(""));
        // In an effect of staggered parts, frames last one tick longer once those showing have run
        // for more than 8 ticks.
        const lasts = !steady && now.every(({ from }) => tick - from > YOUNG) ? hold + 1 : hold;
        // A held frame is cut short where another part begins, so that a hit appears on its own
        // tick and not up to a hold later.
        const next = Math.min(length, tick + lasts, ...parts.map(({ from }) => (from > tick ? from : length)));
        while (shown.length < next) shown.push(moment);
    }
    return shown;
}

const YOUNG = 8;
const EDGE = 8;
const ALL: View = { x: -1200, y: -1200, w: 2400, h: 2400 };

function fitted(content: string): Moment {
    const box = content && new Resvg(picture(content, ALL, 1, definitionsOf(content)), { font: { loadSystemFonts: false } }).getBBox();
    // Nothing to see still takes up a tick; the view of 1 by 1 keeps its area above zero.
    if (!box) return { content: "", view: { x: 0, y: 0, w: 1, h: 1 } };
    const [x, y] = [Math.floor(box.x) - EDGE, Math.floor(box.y) - EDGE];
    return { content, view: { x, y, w: Math.ceil(box.width) + 2 * EDGE, h: Math.ceil(box.height) + 2 * EDGE } };
}

export const still = ({ content, view }: Moment, density: number): Still => ({
    svg: picture(content, view, density, definitionsOf(content)),
    left: view.x * density,
    top: view.y * density,
});

/** Pixels for a stage unit: large effects need fewer. */
export function sharpness(all: Moment[]): number {
    // Side of a square with the area of the largest frame: 100 by 196 gives 140, so a density of
    // 1.25.
    const side = Math.sqrt(Math.max(...all.map(({ view }) => view.w * view.h)));
    return side < 120 ? 1.5 : side < 210 ? 1.25 : 1;
}
