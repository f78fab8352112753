/*
 * Draws chosen figures as a grid of cells in one SVG picture, renders it and writes it to
 * pictures/ as a PNG. The arguments give the kind of sheet, the ids and the zoom; the ids narrow
 * `everybody` to `chosen`, and the function that SHEETS holds for the kind arranges those skins in
 * rows of cells for `sheet`. The work is done at the top level, so importing this module already
 * renders a picture.
 */
import { mkdir } from "node:fs/promises";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { Action } from "./figures/actions";
import { contourAt } from "./figures/atlas";
import { group, picture, place } from "./figures/draw/svg";
import { ALL_SKINS, stageSize } from "./figures/facts";
import { isPerson, type Skin } from "./figures/look";
import { bust } from "./figures/people/person";
import { rigOf } from "./figures/rig";
import { BIRDS } from "./figures/skins/beasts";
import { KEEPERS, WALKERS } from "./figures/skins/townsfolk";

/*
 * Contact sheets for looking at figures, written to pictures/:
 *   node run.mjs content/art/sheet.ts figures 601,602 2     figures standing, as on the stage, twice as large
 *   node run.mjs content/art/sheet.ts clips 601 1.5         every frame of every action; the hit on gold
 *   node run.mjs content/art/sheet.ts blows                 the frame of the hit
 *   node run.mjs content/art/sheet.ts busts 601-616
 */
const [kind = "figures", which = "", zoomText = "1"] = process.argv.slice(3);
const zoom = Number(zoomText);
const GRASS = "#92b85c";

/**
 * The last three lists get shifted ids, on copies of the skins, so a bird whose own id is 7 is
 * asked for as 2007.
 */
const everybody: Skin[] = [
    ...ALL_SKINS,
    ...BIRDS.map(skin => ({ ...skin, id: skin.id + 2000 })),
    ...WALKERS.map(skin => ({ ...skin, id: skin.id + 3000 })),
    ...KEEPERS.map(skin => ({ ...skin, id: skin.id + 4000 })),
];
/**
 * "601,605-607" becomes [[601], [605, 607]]. Empty parts are dropped, as `Number` would make them
 * 0 and nobody would be chosen when no ids are given.
 */
const ranges = which
    .split(",")
    .filter(Boolean)
    .map(range => range.split("-").map(Number));
/**
 * Without ranges everybody is shown. A single number is a range of one, as `to` falls back to
 * `from`; both ends are included.
 */
const chosen = everybody.filter(({ id }) => !ranges.length || ranges.some(([from, to = from]) => id >= from && id <= to));

interface Cell {
    content: string;
    colour?: string;
}

/**
 * `time` is the part of the action that has passed, from 0 to 1. The same stage size goes into the
 * scale and into `contourAt`.
 */
const standing = (skin: Skin, action: Action, time: number): string =>
    group(place(0, 0, 0, stageSize(skin)), rigOf(skin.look).draw(action, time, contourAt(stageSize(skin))));

/**
 * Cells are `w` by `h`, and the origin of each content, for a figure its foot, is put at `footX`,
 * `footY` within the cell. The longest row sets the width; shorter ones end in grass.
 */
function sheet(rows: Cell[][], w: number, h: number, footX: number, footY: number): string {
    const columns = Math.max(...rows.map(row => row.length));
    const content = rows
        .flatMap((row, y) =>
            row.map((cell, x) => {
                // One unit is left free on each side, so that a line of grass two units wide parts
                // neighbouring cells.
                const back = cell.colour ? `<rect x="1" y="1" width="${w - 2}" height="${h - 2}" fill="${cell.colour}"/>` : "";
                return group(place(x * w, y * h), back + group(place(footX, footY), cell.content));
            }),
        )
        .join("");
    const view = { x: 0, y: 0, w: columns * w, h: rows.length * h };
    return picture(`<rect width="${view.w}" height="${view.h}" fill="${GRASS}"/>${content}`, view, zoom);
}

/**
 * The last part may be shorter: 30 figures in rows of 14 give 14, 14 and 2.
 */
const chunks = <T>(list: T[], size: number): T[][] =>
    Array.from({ length: Math.ceil(list.length / size) }, (_, i) => list.slice(i * size, i * size + size));

const ACTIONS: Action[] = ["stand", "move", "attack", "dead", "win"];
const SHEETS: Record<string, () => string> = {
    figures: () =>
        sheet(
            chunks(
                chosen.map(skin => ({ content: `<ellipse rx="15" ry="4" fill="#23331c" opacity=".3"/>${standing(skin, "stand", 0)}` })),
                14,
            ),
            ...([92, 116, 40, 106] as const),
        ),
    // One row for each action of each skin, so five rows for a skin, as long as the action has
    // pictures.
    clips: () =>
        sheet(
            chosen.flatMap(skin =>
                ACTIONS.map((action, row) => {
                    const { pictures, loop } = rigOf(skin.look).timing(action);
                    // A looping action of 8 pictures is sampled at 0, 1/8 and so on to 7/8, since
                    // 1 would repeat the start. One that ends is sampled at 0, 1/7 and so on to 1,
                    // to include its last pose.
                    return Array.from({ length: pictures }, (_, i) => ({
                        content: standing(skin, action, loop ? i / pictures : i / (pictures - 1)),
                        colour: action === "attack" && i === rigOf(skin.look).blow ? "#f6c95a" : row % 2 ? "#9dbb72" : "#a9c77e",
                    }));
                }),
            ),
            ...([104, 116, 46, 104] as const),
        ),
    // The time is that of an action which ends, as in `clips`: a blow at picture 3 of 7 gives 3 /
    // 6 = 0.5.
    blows: () =>
        sheet(
            chunks(
                chosen.map(skin => ({
                    content: standing(skin, "attack", rigOf(skin.look).blow / (rigOf(skin.look).timing("attack").pictures - 1)),
                })),
                12,
            ),
            ...([120, 120, 52, 106] as const),
        ),
    // Looks that are no persons are removed before the rows are formed, so they leave no gaps.
    busts: () =>
        sheet(
            chunks(
                chosen
                    .map(({ look }) => look)
                    .filter(isPerson)
                    .map(look => ({ content: group("scale(.78)", bust(look, 5.4)) })),
                12,
            ),
            ...([100, 100, 50, 52] as const),
        ),
};

await mkdir("pictures", { recursive: true });
/**
 * The system's fonts are not loaded, so SVG text elements would not appear; figures have to
 * consist of shapes.
 */
const image = new Resvg(SHEETS[kind](), { font: { loadSystemFonts: false } }).render();
// A palette holds at most 256 colours, which keeps the file small. The name depends on the kind
// alone, so the next sheet of that kind replaces this one.
await sharp(image.asPng()).png({ palette: true }).toFile(`pictures/${kind}.png`);
console.log(`pictures/${kind}.png ${image.width} x ${image.height}`);
