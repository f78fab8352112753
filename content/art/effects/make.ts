import { Resvg } from "@resvg/resvg-js";
import type { Job, Made } from "../../jobs";
import { clipAtlas, clipFiles, clipOutline, type Still } from "../atlas";
import { picture } from "../figures/draw/svg";
import { paint } from "../paint";
import { definitionsOf } from "../svg";
import { EFFECTS } from "./all";
import type { EffectClip } from "./effect";
import { PARTICLES } from "./particles";
import { PICTURES } from "./pictures";

const SHARPNESS = 2;

export async function make({ key }: Job): Promise<Made[]> {
    if (EFFECTS[key]) {
        const { clips, density } = EFFECTS[key];
        const drawn = Object.entries(clips).map(([name, clip]) => [name, stills(clip, density)]);
        const { atlas, image, w, h } = await clipAtlas(Object.fromEntries(drawn), density);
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

/** The pictures of a clip, each on a canvas that just holds it. */
export function stills({ length, hold, parts }: EffectClip, density: number): Still[] {
    const shown: Still[] = [];
    for (let tick = 0; tick < length; tick += hold) {
        const content = parts
            .filter(({ from, to }) => tick >= from && tick < to)
            .map(({ from, to, art }) => art(Math.min(1, (tick - from + hold / 3) / (to - from))))
            .join("");
        const still = fitted(content, density);
        for (let i = 0; i < hold && shown.length < length; i++) shown.push(still);
    }
    return shown;
}

const EDGE = 8;
const ALL = { x: -1200, y: -1200, w: 2400, h: 2400 };
/** For moments in which nothing is to be seen. */
const NOTHING = '<path d="M0 0h1v1h-1Z" fill="#fff" opacity=".02"/>';

function fitted(content: string, density: number): Still {
    const definitions = definitionsOf(content);
    const box = new Resvg(picture(content || NOTHING, ALL, 1, definitions), { font: { loadSystemFonts: false } }).getBBox();
    const [left, top] = box ? [Math.floor(ALL.x + box.x + 1200) - EDGE, Math.floor(ALL.y + box.y + 1200) - EDGE] : [0, 0];
    const view = { x: left, y: top, w: Math.ceil(box?.width ?? 0) + 2 * EDGE, h: Math.ceil(box?.height ?? 0) + 2 * EDGE };
    return { svg: picture(box ? content || NOTHING : NOTHING, view, density, definitions), left: left * density, top: top * density };
}
