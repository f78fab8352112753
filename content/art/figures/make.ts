/*
 * Carries out the figure jobs. `make` turns clips into an atlas and any other job into one WebP
 * image: `fitted`, `portrait` or `stranger` composes SVG text, `picture` wraps it in a document,
 * Resvg renders it and sharp encodes it. `outline` answers the same jobs without rendering, so its
 * names, sizes and clip lengths have to agree with those of `make`.
 */
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { Job, Made } from "../../jobs";
import { clipAtlas, clipFiles, clipOutline } from "../atlas";
import { stills, ticks } from "./atlas";
import { group, patch, picture, place } from "./draw/svg";
import type { FigureJob } from "./jobs";
import { isPerson, type Look } from "./look";
import { bust } from "./people/person";
import { rigOf } from "./rig";

const PORTRAIT = 100;
/**
 * Pixels per unit of a single picture: a portrait of 100 units is rendered 200 pixels wide, while
 * its entry keeps 100 as the size and 2 as the scale.
 */
const SHARPNESS = 2;

export async function make({ key, arg }: Job): Promise<Made[]> {
    const work = arg as FigureJob;
    if (work.draw === "clips") {
        const clips = Object.entries(work.clips).map(([name, clip]) => [name, stills(clip, work.density)]);
        const { atlas, image, w, h } = await clipAtlas(Object.fromEntries(clips), work.density);
        return clipFiles("figures", key, atlas, image, w, h);
    }
    const [svg, w, h] =
        work.draw === "figure"
            ? [fitted(work.look, work.w, work.h), work.w, work.h]
            : [work.draw === "stranger" ? stranger() : portrait(work.look), PORTRAIT, PORTRAIT];
    const pixels = new Resvg(picture(svg, { x: 0, y: 0, w, h }, SHARPNESS), { font: { loadSystemFonts: false } }).render();
    const image = await sharp(pixels.asPng()).webp({ quality: 86, alphaQuality: 50 }).toBuffer();
    return [imageFile(key, image, w, h)];
}

/** Without drawing: every clip has its length, and a single transparent pixel as its frame. */
export function outline({ key, arg }: Job): Made[] {
    const work = arg as FigureJob;
    if (work.draw === "clips")
        return clipOutline(
            "figures",
            key,
            Object.fromEntries(Object.entries(work.clips).map(([name, clip]) => [name, ticks(clip).length])),
        );
    // The same choice of size as in `make`; change both together. The image itself has no bytes
    // here.
    const [w, h] = work.draw === "figure" ? [work.w, work.h] : [PORTRAIT, PORTRAIT];
    return [imageFile(key, new Uint8Array(), w, h)];
}

const imageFile = (key: string, data: Uint8Array, w: number, h: number): Made => ({
    file: `figures/${key}.webp`,
    data,
    entry: { key: `${key}_png`, type: "image", scale: SHARPNESS, w, h },
});

/** Head and shoulders, or the whole figure if it has no head. */
function portrait(look: Look): string {
    if (isPerson(look)) return group(`${place(49, 56)} scale(.74)`, bust(look, 5.6));
    const { draw, face } = rigOf(look);
    if (!face) return fitted(look, PORTRAIT, PORTRAIT);
    // Puts the face at the centre, with `reach` filling half the square. A reach of 40 gives scale
    // 1.25, and a face at x 10 is moved by 50 - 12.5 = 37.5. The last argument of `draw` is
    // divided by the scale, so it comes out as 4.2 in the picture at any size.
    const [x, y, reach] = face;
    const scale = PORTRAIT / 2 / reach;
    return group(`${place(50 - x * scale, 50 - y * scale)} scale(${scale})`, draw("stand", 0, 4.2 / scale));
}

/** A standing figure as large as the space allows, on its lower edge. */
function fitted(look: Look, w: number, h: number): string {
    const figure = rigOf(look).draw("stand", 0, 6);
    // A first pass only to measure the figure, on a view large enough for it; the real size is not
    // known before.
    const box = new Resvg(picture(figure, { x: -300, y: -400, w: 600, h: 500 }, 1), { font: { loadSystemFonts: false } }).getBBox();
    if (!box) throw new Error("an empty figure");
    // The 3 units added on each side are half of the 6 passed to `draw` above, as a stroke reaches
    // half its width beyond its path.
    const [left, top] = [box.x - 3, box.y - 3];
    const [width, height] = [box.width + 6, box.height + 6];
    // The tighter direction decides, with 2 units left free at each edge. A box of 100 by 200 in a
    // space of 150 by 210 gets min(1.46, 1.03) = 1.03, is centred across and ends at 208.
    const scale = Math.min((w - 4) / width, (h - 4) / height);
    return group(`translate(${w / 2 - (left + width / 2) * scale} ${h - 2 - (top + height) * scale}) scale(${scale})`, figure);
}

/** The portrait of an unknown speaker. */
function stranger(): string {
    const figure = bust({ kind: "person", hair: "long", hat: "straw", wear: "robe", main: "#3a3444", second: "#3a3444" }, 5.6);
    // Drops the inner details and paints the remaining fills, gradients included, in one dark
    // colour. Fills of "none" are kept, or open lines would become solid areas.
    const shadow = figure.replace(/<path class="d"[^>]*\/>/g, "").replace(/fill="(?!none)[^"]*"/g, 'fill="#3a3048"');
    return (
        group(`${place(49, 56)} scale(.74)`, shadow) +
        patch("M36 50Q38 36 51 37Q63 38 62 49Q61 57 53 61L53 66H46V57Q54 53 54 49Q54 44 50 44Q45 44 44 51ZM46 70H53V77H46Z", "#ffe9b0")
    );
}
