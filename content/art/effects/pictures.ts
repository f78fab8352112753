/*
 * Builds a table of still pictures, each with its groups, its box size and a function that returns
 * SVG markup. Debris comes from a short list that pairs ids from the debris table with a drawer;
 * flattening it yields one 32 by 32 entry per id, and the drawer gets the position in the id list,
 * not the id. The clouds and the wind are larger single drawings. Nothing is drawn while the table
 * is built, only when an entry's draw is called. The town's pictures are spread in last, so they
 * would win over an equal name.
 */
import { DEBRIS } from "../../tables/debris";
import { group, path, place } from "../figures/draw/svg";
import { gradient, numbers } from "../svg";
import { rock } from "./draw/elements";
import { cel, fill, oval } from "./draw/flashes";
import { coin } from "./draw/things";
import { GOLD, STONE, TIMBER } from "./draw/tones";
import { TOWN_BITS } from "./town";

interface Picture {
    groups: string[];
    w: number;
    h: number;
    /**
     * The shapes drawn here lie around the origin, not from a corner: the clouds stay between -498
     * and 498 for a width of 1000.
     */
    draw: () => string;
}

/**
 * The position of an id in DEBRIS.wood picks the outline, so that list may hold at most three ids.
 */
const PLANKS = ["M-13 -5L11 -7L14 -2L10 6L-11 5L-14 1Z", "M-6 -12L5 -11L7 9L1 12L-5 8Z", "M-10 -7L12 -3L9 3L13 7L-12 6Z"];
const BONES = [
    "M-11 -6A4 4 0 0 1 -7 -2L7 -2A4 4 0 1 1 12 0A4 4 0 1 1 7 3L-7 3A4 4 0 1 1 -12 1A4 4 0 0 1 -11 -6Z",
    "M-9 -3C-9 -12 9 -12 9 -3C9 2 5 3 5 8L-5 8C-5 3 -9 2 -9 -3Z",
    "M-12 5C-10 -9 8 -12 13 -4L10 -1C5 -6 -5 -4 -8 7Z",
];

const plank = (d: string): string =>
    `${cel(d, TIMBER.body, TIMBER.ink, 2)}<path d="M-8 -1L7 -2M-5 3L6 3" stroke="${TIMBER.deep}" stroke-width="1.6"/>`;
/**
 * Only the second outline gets the two dark ovals, so the order of BONES matters.
 */
const bone = (d: string, i: number): string =>
    cel(d, "#f2ead2", "#5a4a44", 2) + (i === 1 ? fill(oval(2.4, 2.6, -3.4, -3) + oval(2.4, 2.6, 3.4, -3), "#5a4a44") : "");
const wool = (): string => cel(oval(7, 6, -4, 1) + oval(6, 6, 4, -2) + oval(6, 5, 3, 4), "#fbf6ec", "#7a6a60", 2);

/**
 * The index also varies the look: stones shrink from 22 to 16 to 11 and turn by 70 degrees a
 * piece, which limits them to three ids too.
 */
const pieces: [ids: readonly number[], draw: (i: number) => string][] = [
    [DEBRIS.wood, i => plank(PLANKS[i])],
    [DEBRIS.bones, i => bone(BONES[i], i)],
    [DEBRIS.coins, i => group(place(0, 0, i * 40, 1, i ? 0.6 : 1), coin(22, GOLD)(0))],
    [DEBRIS.wool, wool],
    [DEBRIS.stones, i => group(`rotate(${i * 70})`, rock([22, 16, 11][i], STONE)(0))],
];

/** A bank of clouds wide enough to hide the stage. */
function cloudBank(): string {
    const random = numbers(9);
    const [w, h] = [1000, 450];
    // Taking the radius and 8 more off the half axes keeps each head inside the box: a head at
    // angle 0 ends at x = 500 - 8 = 492, whatever its radius.
    const heads = Array.from({ length: 26 }, (_, i) => {
        const angle = (i / 26) * Math.PI * 2;
        const r = 48 + random() * 34;
        return { x: Math.cos(angle) * (w / 2 - r - 8), y: Math.sin(angle) * (h / 2 - r - 8), r };
    });
    // The big oval fills the middle, which the heads on their ellipse would leave open.
    const layer = (colour: string, more: number, dy: number): string =>
        `<path d="${heads.map(({ x, y, r }) => oval(r + more, r + more, x, y + dy)).join("")}${oval(w / 2 - 60, h / 2 - 50)}" fill="${colour}"/>`;
    // Every third head gets a curl, nine in all, pulled towards the centre so that it lies on the
    // white.
    const curls = heads
        .filter((_, i) => i % 3 === 0)
        .map(
            ({ x, y, r }) =>
                `<path d="${path`M${x * 0.8 - r * 0.5} ${y * 0.75}a${r * 0.5} ${r * 0.5} 0 0 1 ${r} 0a${r * 0.3} ${r * 0.3} 0 0 1 ${-r * 0.55} 0`}" fill="none" stroke="#b9d8ee" stroke-width="5" stroke-linecap="round"/>`,
        )
        .join("");
    // The blue layer is 6 wider and must come first, so that only its rim shows round the white
    // one.
    return layer("#7fb0d4", 6, 2) + layer(gradient(["#ffffff", "#eef7fd@.6", "#cfe6f6"]), 0, 0) + curls;
}

const wind = (): string =>
    [-62, -22, 24, 60]
        .map((y, i) => {
            // The remainders make the lines uneven yet the same on each call: the starts are -150,
            // -103, -126 and -149, the ends 150 to 147.
            const [from, to] = [-150 + ((i * 47) % 70), 150 - ((i * 61) % 60)];
            const d = path`M${from} ${y}C${from + 90} ${y - 16} ${to - 90} ${y + 14} ${to} ${y - 4}a15 15 0 1 0 -17 -16`;
            return `<path d="${d}" fill="none" stroke="#7ab8b0" stroke-width="11" stroke-linecap="round"/><path d="${d}" fill="none" stroke="#f2fdf8" stroke-width="6" stroke-linecap="round"/>`;
        })
        .join("");

/** Single pictures that code animates. */
export const PICTURES: Record<string, Picture> = {
    ...Object.fromEntries(
        pieces.flatMap(([ids, draw]) =>
            ids.map((id, i): [string, Picture] => [`BOOM_CLIP${id}`, { groups: ["battle"], w: 32, h: 32, draw: () => draw(i) }]),
        ),
    ),
    IMG_TRANS_CLOUD: { groups: ["title"], w: 1000, h: 450, draw: cloudBank },
    IMG_MISSION_EVENT_WIND: { groups: ["battle"], w: 360, h: 190, draw: wind },
    ...TOWN_BITS,
};
