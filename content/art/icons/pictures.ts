/*
 * Builds the table of all icon pictures, keyed by file name. Each kind of icon has a small
 * function that turns a sign's name, a word, a rank or lines of text into a size and a draw
 * function, and the table at the end applies these to the lists of signs. Nothing is painted while
 * the table is built, as the SVG text only arises when draw is called. Shapes are joined from back
 * to front, so the order of the terms decides what covers what.
 */
import type { Picture, Pictures } from "../interface/picture";
import { inked, letters } from "../letters";
import { BRONZE, INK } from "../palette";
import { sign } from "../signs";
import { circle, ellipse, gradient, group, path, rect, type Stops } from "../svg";
import { GEAR_SIGNS } from "./gear";
import { GEM_SIGNS } from "./gems";
import { GOOD_SIGNS } from "./goods";
import { GRAIL_SIGNS } from "./grails";
import { ACTIVITY_SIGNS, ATTRIBUTE_SIGNS, CARGO_SIGNS, ERRAND_SIGNS, PACK_SIGNS, PHONE_SIGNS, TALENT_SIGNS } from "./others";
import { SKILL_SIGNS } from "./skills";
import { TOKEN_WORDS } from "./tokens";

const SIZE = 60;

/** Gradients of the tiles behind skill icons. */
const ELEMENTS: Record<string, Stops> = {
    fire: ["#ffd06a", "#e8501c@.6", "#7a140c"],
    blood: ["#ff9a8a", "#c8242a@.6", "#560c18"],
    storm: ["#e8c0ff", "#8a3ed8@.6", "#3a1470"],
    night: ["#a8b4d8", "#4a4a86@.6", "#1c1a40"],
    water: ["#b4f0ff", "#2a90d8@.6", "#0f3a7a"],
    ice: ["#f0fcff", "#6ac4ea@.6", "#1e5f92"],
    wind: ["#d8fff0", "#3ab4a0@.6", "#0f5658"],
    leaf: ["#e4ffa8", "#5cae32@.6", "#1f4f18"],
    earth: ["#ffe0a8", "#b87a34@.6", "#56300f"],
    steel: ["#e8eef4", "#7d8fa4@.6", "#333f50"],
    holy: ["#fffbd0", "#f0b428@.6", "#9a5208"],
};

/**
 * The margins grow with the size: at 60 the sign is 55.2 wide with 2.4 free on either side, and
 * sits slightly above the middle.
 */
const plain = (name: string, size = SIZE): Picture => ({ w: size, h: size, draw: () => sign(name, size * 0.04, size * 0.03, size * 0.92) });

/** An icon on a shining tile: "noto:fire storm". */
const tile = (described: string): Picture => ({
    w: SIZE,
    h: SIZE,
    // The text is split at its space, so a sign's name must not contain one, and the second word
    // has to be a key of ELEMENTS.
    draw: () => {
        const [name, element] = described.split(" ");
        // Nine wedges, 40 degrees apart and about 15 wide. Their length of 44 exceeds the 42.4
        // from the centre to a corner, so their outer edges lie outside the tile and the nested
        // svg cuts them off.
        const rays = Array.from({ length: 9 }, (_, i) => {
            const [from, to] = [(i * Math.PI) / 4.5 + 0.2, (i * Math.PI) / 4.5 + 0.46];
            return `M30 30L${30 + 44 * Math.cos(from)} ${30 + 44 * Math.sin(from)}L${30 + 44 * Math.cos(to)} ${30 + 44 * Math.sin(to)}Z`;
        });
        return (
            rect(0, 0, SIZE, SIZE, 9, INK) +
            `<svg x="1.5" y="1.5" width="57" height="57" viewBox="1.5 1.5 57 57">${rect(1.5, 1.5, 57, 57, 7.5, gradient(ELEMENTS[element], "round"))}${path(rays.join(""), "#fff", { opacity: 0.13 })}</svg>` +
            rect(2.6, 2.6, 54.8, 54.8, 6.6, "none", { stroke: "#fff", "stroke-width": 1.2, opacity: 0.35 }) +
            sign(name, 6.5, 5.5, 47)
        );
    },
});

/** A hero's half tally: bronze with the family name. */
const token = (name: string): Picture => ({
    w: SIZE,
    h: SIZE,
    // The smaller red shape leaves a rim of the bronze one visible; the name comes last, above
    // both.
    draw: () =>
        path("M14 6Q30 0 46 6L54 24Q56 44 42 56H18Q4 44 6 24Z", gradient(BRONZE, "fall"), {
            stroke: INK,
            "stroke-width": 2.4,
            "stroke-linejoin": "round",
        }) +
        path("M17 10Q30 5 43 10L49.5 25Q51 41 40 51.5H20Q9 41 10.5 25Z", gradient(["#a83a24", "#5e1410"]), {
            stroke: "#5a2408",
            "stroke-width": 1.2,
        }) +
        circle(30, 11.5, 2.6, "#fff0a8", { stroke: INK, "stroke-width": 1.2 }) +
        inked(letters(name, 30, 40, { size: 26 }), ["#fffbe0", "#ffc83a"], "#4a0f0b", 4),
});

const cart = (cargo: string): Picture => ({
    w: 120,
    h: 100,
    // The cargo reaches down to 58 and the cart's body begins at 52, so the body is drawn after it
    // and hides the lowest part, as if the load lay inside. The wheels come last, over the body.
    draw: () =>
        ellipse(60, 92, 50, 7, "#000", { opacity: 0.25 }) +
        sign(cargo, 30, 4, 54) +
        path("M12 52H104L96 76H22Z", gradient(["#c98a50", "#7a4420"]), { stroke: INK, "stroke-width": 2.6, "stroke-linejoin": "round" }) +
        path("M16 60H101M19 68H98M104 54L118 46", "none", { stroke: INK, "stroke-width": 2.2, "stroke-linecap": "round" }) +
        [36, 84]
            .map(
                x =>
                    circle(x, 79, 14, gradient(["#a8683a", "#5e3418"]), { stroke: INK, "stroke-width": 2.6 }) +
                    path(`M${x - 12} 79H${x + 12}M${x} 67V91M${x - 8.5} 70.5L${x + 8.5} 87.5M${x + 8.5} 70.5L${x - 8.5} 87.5`, "none", {
                        stroke: "#f0c890",
                        "stroke-width": 2,
                    }) +
                    circle(x, 79, 4, gradient(BRONZE), { stroke: INK, "stroke-width": 1.4 }),
            )
            .join(""),
});

const errand = ([place, thing]: string[]): Picture => ({
    w: 200,
    h: 120,
    // The nested svg clips the hills and the road to the frame and moves their origin by 2. Both
    // signs end at y = 100 (18 + 82 and 42 + 58), so they stand on the same ground although their
    // sizes differ.
    draw: () =>
        rect(0, 0, 200, 120, 10, INK) +
        `<svg x="2" y="2" width="196" height="116" viewBox="0 0 196 116">${
            rect(0, 0, 196, 116, 8, gradient(["#8fd0ee", "#e4f6ee@.6", "#fdf1d8"])) +
            path("M0 74Q40 54 84 70T196 62V116H0Z", gradient(["#a6d67a", "#6fae3c"])) +
            path("M0 92Q70 78 196 94V116H0Z", gradient(["#f0d9a4", "#d0a868"])) +
            ellipse(98, 100, 74, 9, "#5a3a12", { opacity: 0.22 })
        }</svg>` +
        rect(3.5, 3.5, 193, 113, 7, "none", { stroke: "#f2cc74", "stroke-width": 2 }) +
        sign(place, 28, 18, 82) +
        sign(thing, 110, 42, 58),
});

const app = ([name, ground]: [string, Stops]): Picture => ({
    w: 80,
    h: 80,
    draw: () =>
        rect(2, 4, 76, 76, 18, "#000", { opacity: 0.3 }) +
        rect(2, 2, 76, 76, 18, INK) +
        rect(4, 4, 72, 72, 16.5, gradient(ground)) +
        rect(8, 7, 64, 28, 13, "#fff", { opacity: 0.25 }) +
        sign(name, 15, 14, 50),
});

/** A heap of ingots that grows with the price. */
const pack = (rank: number): Picture => ({
    w: 110,
    h: 90,
    // Ranks run from 1 to 8; another one finds no rows and fails. Rows are listed from the bottom
    // up and drawn in that order, so upper ingots overlap lower ones. Each row is centred on x =
    // 55: three ingots start at 12, 35 and 58. The widest row of four spans 0.5 to 109.5, which
    // just fits the width of 110.
    draw: () => {
        const rows = [[1], [2], [2, 1], [3, 1], [3, 2], [3, 2, 1], [4, 3, 1], [4, 3, 2]][rank - 1];
        const ingots = rows.flatMap((count, row) =>
            Array.from({ length: count }, (_, i) => sign("own:ingot", 55 - 20 + (i - (count - 1) / 2) * 23, 46 - row * 17, 40)),
        );
        return circle(55, 50, 44, gradient(["#fff3a0/.8", "#ffc23a/0"], "round")) + group(ingots.join(""));
    },
});

/** What a note shows when it is unfolded, written by always the same hand. */
const note = (lines: string[]): Picture => ({
    w: 420,
    h: 260,
    scale: 1.5,
    // The lines are centred around y = 132, 50 apart: a single one sits at 132, two at 107 and
    // 157. Paper, folds and writing are in one group, so that they tilt together.
    draw: () =>
        group(
            rect(26, 22, 372, 216, 4, "#000", { opacity: 0.3 }) +
                path("M22 16L396 20L400 234L18 228Z", gradient(["#fff4d8", "#e8cf9a"]), {
                    stroke: INK,
                    "stroke-width": 2.4,
                    "stroke-linejoin": "round",
                }) +
                path("M22 120L398 124M210 18L208 232", "none", { stroke: "#b8935a", "stroke-width": 1.4, opacity: 0.5 }) +
                lines
                    .map((line, i) => path(letters(line, 210, 132 + (i - (lines.length - 1) / 2) * 50, { size: 30, gap: 2 }), "#3a2018"))
                    .join(""),
            "rotate(-1.5 210 130)",
        ),
});

/** What the notes of the town's secrets say, by good id. */
const NOTES: Record<number, string[]> = {
    1081: ["算命先生背了多少卦", "就拨多少"],
    1082: ["二爷的刀有几斤", "就拨几"],
    1083: ["俗话说地狱有几层", "就拨几"],
    1084: ["华大夫教的操", "学了几样动物 就拨几"],
    1085: ["三更太早 五更太晚", "阎王几更接"],
    1086: ["三十六计里", "走为上是第几计"],
};

/**
 * Puts the prefix and the id into the key, so talent 13 becomes TALENT_ICON13_png.
 */
const keyed = <T>(prefix: string, all: Record<number, T>, make: (value: T) => Picture): Pictures =>
    Object.fromEntries(Object.entries(all).map(([id, value]) => [`${prefix}${id}_png`, make(value)]));

/**
 * The prefixes also decide the loading group, as the patterns in jobs.ts test these keys; gear has
 * none, so that its keys start with a digit. Where two lists yield the same key, the later one
 * wins. Cargo and errands are numbered by their place in the list from 1, so an entry inserted in
 * the middle shifts the pictures of all that follow.
 */
export const ICONS: Pictures = {
    ...keyed("ICON", { ...GOOD_SIGNS, ...GEM_SIGNS }, name => plain(name)),
    ...keyed("ICON", TOKEN_WORDS, token),
    ...keyed("", GEAR_SIGNS, name => plain(name)),
    ...keyed("GRAIL_ICON", GRAIL_SIGNS, name => plain(name, 80)),
    ...keyed("SKILL_ICON", SKILL_SIGNS, tile),
    ...keyed("TALENT_ICON", TALENT_SIGNS, tile),
    ...keyed("AMRY_TRAIN_ICON", ATTRIBUTE_SIGNS, tile),
    ...keyed("PET_SOUL_ICON", ATTRIBUTE_SIGNS, tile),
    ...keyed("ICON_ACTIVITY", ACTIVITY_SIGNS, name => plain(name, 56)),
    ...keyed("ICON_PHONE", PHONE_SIGNS, app),
    ...keyed("GOOD_IMAGE_", NOTES, note),
    ...Object.fromEntries(CARGO_SIGNS.map((name, i) => [`IMG_ESCORT_ICON${i + 1}_png`, cart(name)])),
    ...Object.fromEntries(ERRAND_SIGNS.map((names, i) => [`IMG_GEN_ICON${i + 1}_png`, errand(names)])),
    ...Object.fromEntries(PACK_SIGNS.map(rank => [`MALL_PAY_ICON${rank}_png`, pack(rank)])),
};
