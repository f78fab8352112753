import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { Job, Made } from "../../jobs";
import { clipAtlas, WEBP } from "./atlas";
import { group, patch, picture, place } from "./draw/svg";
import type { FigureJob } from "./jobs";
import type { Look } from "./look";
import type { PersonLook } from "./people/look";
import { bust } from "./people/person";
import { rigOf } from "./rig";

const PORTRAIT = 100;
const SHARPNESS = 2;

export async function make({ key, arg }: Job): Promise<Made[]> {
    const work = arg as FigureJob;
    if (work.draw === "clips") {
        const { atlas, image, w, h } = await clipAtlas(work.clips, work.density);
        return [
            { file: `figures/${key}.json`, data: Buffer.from(JSON.stringify(atlas)), entry: { key: `${key}_json`, type: "json" } },
            { ...imageFile(key, image, w, h), entry: { key: `${key}_png`, type: "image", scale: 1, w, h } },
        ];
    }
    const [svg, w, h] =
        work.draw === "figure"
            ? [await fitted(work.look, work.w, work.h), work.w, work.h]
            : [work.draw === "stranger" ? stranger() : await portrait(work.look), PORTRAIT, PORTRAIT];
    const pixels = new Resvg(picture(svg, { x: 0, y: 0, w, h }, SHARPNESS), { font: { loadSystemFonts: false } }).render();
    const image = await sharp(pixels.asPng())
        .webp({ ...WEBP, quality: 86 })
        .toBuffer();
    return [imageFile(key, image, w, h)];
}

const imageFile = (key: string, data: Buffer, w: number, h: number): Made => ({
    file: `figures/${key}.webp`,
    data,
    entry: { key: `${key}_png`, type: "image", scale: SHARPNESS, w, h },
});

/** Head and shoulders of a person, or the whole of anything else. */
const portrait = async (look: Look): Promise<string> =>
    look.kind === "person" ? group(`${place(49, 56)} scale(.74)`, bust(look as PersonLook, 5.6)) : fitted(look, PORTRAIT, PORTRAIT);

/** A standing figure as large as the space allows, on its lower edge. */
async function fitted(look: Look, w: number, h: number): Promise<string> {
    const figure = rigOf(look).draw("stand", 0, 6);
    const box = new Resvg(picture(figure, { x: -300, y: -400, w: 600, h: 500 }, 1), { font: { loadSystemFonts: false } }).getBBox();
    if (!box) throw new Error("an empty figure");
    const [left, top] = [box.x - 3, box.y - 3];
    const [width, height] = [box.width + 6, box.height + 6];
    const scale = Math.min((w - 4) / width, (h - 4) / height);
    return group(`translate(${w / 2 - (left + width / 2) * scale} ${h - 2 - (top + height) * scale}) scale(${scale})`, figure);
}

/** Who speaks without being seen. */
function stranger(): string {
    const figure = bust({ kind: "person", hair: "long", hat: "straw", wear: "robe", main: "#3a3444", second: "#3a3444" }, 5.6);
    const shadow = figure.replace(/<path class="d"[^>]*\/>/g, "").replace(/fill="(?!none)[^"]*"/g, 'fill="#3a3048"');
    return (
        group(`${place(49, 56)} scale(.74)`, shadow) +
        patch("M36 50Q38 36 51 37Q63 38 62 49Q61 57 53 61L53 66H46V57Q54 53 54 49Q54 44 50 44Q45 44 44 51ZM46 70H53V77H46Z", "#ffe9b0")
    );
}
