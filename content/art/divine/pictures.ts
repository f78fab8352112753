/*
 * Draws the pictures for divination: wheels of trigrams, slips of bamboo, a cup of them and a
 * signature for each hero. `wheel`, `lot` and `signature` take colours or a name and return a
 * picture whose `draw` builds the SVG text when it is called. Within a drawing the order of the
 * strings is the order of the layers, and many outlines are just a larger dark shape beneath.
 */
import { HERO_LIST } from "../../tables/heroList";
import type { Picture, Pictures } from "../interface/picture";
import { inked, letters } from "../letters";
import { BRONZE, INK } from "../palette";
import { circle, ellipse, gradient, group, line, path, rect, type Stops } from "../svg";

/** The eight trigrams round the circle; 1 is an unbroken line. */
const SIGNS = ["111", "011", "010", "001", "000", "100", "101", "110"];

/**
 * The first character of `lines` is the uppermost bar. The wheel moves the sign upwards before
 * turning it, so that bar ends up farthest from the centre.
 */
function trigram(lines: string, size: number, colour: string): string {
    const bar = (x: number, y: number, w: number): string => rect(x, y, w, size * 0.18, size * 0.04, colour);
    return [...lines]
        .map((whole, i) => {
            // Subtracting 0.09 of the size, half a bar's thickness, centres the three bars on the
            // origin. A broken line is two bars of 0.42 with a gap of 0.16: at size 54, about 22.7
            // each and 8.6 between.
            const y = (i - 1) * size * 0.32 - size * 0.09;
            return whole === "1" ? bar(-size / 2, y, size) : bar(-size / 2, y, size * 0.42) + bar(size * 0.08, y, size * 0.42);
        })
        .join("");
}

/**
 * The dark half is the right side of the circle. On the way back to the top its edge bulges to the
 * left below the centre and to the right above it, so the upper dot must be dark and the lower one
 * light.
 */
const taiji = (r: number, light: string, dark: string): string =>
    circle(0, 0, r, light) +
    path(`M0 ${-r}A${r} ${r} 0 0 1 0 ${r}A${r / 2} ${r / 2} 0 0 1 0 0A${r / 2} ${r / 2} 0 0 0 0 ${-r}Z`, dark) +
    circle(0, -r / 2, r * 0.16, dark) +
    circle(0, r / 2, r * 0.16, light);

/** The wheel of trigrams, drawn in light or in ink. */
const wheel = (colour: string, glow: Stops, light: string): Picture => ({
    w: 400,
    h: 400,
    scale: 1.5,
    // All of it is drawn round the origin, where turning is simple, and moved to the middle of the
    // 400 by 400 picture at the end.
    draw: () => {
        const ring = (r: number, width: number): string => circle(0, 0, r, "none", { stroke: colour, "stroke-width": width });
        // The inner group moves the sign outwards and the outer one then swings it round the
        // centre; the other way round, the signs would not form an upright ring. 142 is halfway
        // between the rings at 104 and 180.
        const signs = SIGNS.map((lines, i) => group(group(trigram(lines, 54, colour), "translate(0 -142)"), `rotate(${45 * i})`));
        // 64 ticks of 5.625 degrees make the full circle. They lie between the rings at 180 and
        // 196.
        const ticks = Array.from({ length: 64 }, (_, i) => group(line("M0 -184V-192", colour, 2), `rotate(${5.625 * i})`));
        return group(
            circle(0, 0, 198, gradient(glow, "round")) +
                ring(196, 2.5) +
                ring(180, 2) +
                ring(104, 2) +
                ticks.join("") +
                signs.join("") +
                taiji(62, light, "#7a2a14") +
                ring(66, 4),
            "translate(200 200)",
        );
    },
});

/** A lot to draw: a slip of bamboo with a dyed head. */
const lot = (dye: Stops, body: Stops): Picture => ({
    w: 60,
    h: 400,
    // The dark slip is 2.4 larger on every side than the coloured one on top of it, which leaves
    // an even outline.
    draw: () =>
        rect(3, 6, 54, 394, 12, "#000", { opacity: 0.35 }) +
        rect(2, 0, 56, 396, 13, INK) +
        rect(4.4, 2.4, 51.2, 391.2, 11, gradient(body, "right")) +
        path("M4.4 44V14Q4.4 2.4 16 2.4H44Q55.6 2.4 55.6 14V44Z", gradient(dye)) +
        line("M4.4 45H55.6", INK, 2.4) +
        line("M4.4 49H55.6", "#ffe27a", 2) +
        line("M5 372H55M5 377H55", "#8a5a22", 1.4, { opacity: 0.6 }) +
        rect(9, 6, 6, 34, 3, "#fff", { opacity: 0.35 }) +
        rect(9, 54, 4, 312, 2, "#fff", { opacity: 0.45 }),
});

/** A cup full of lots. */
const cup: Picture = {
    w: 130,
    h: 150,
    // Each slip leans by 0.8 of its number and shifts sideways by 0.7 of it, so they fan out: 27
    // gives x 83.9, y 112.6 and 21.6 degrees.
    draw: () => {
        const slips = [-26, -15, -5, 6, 16, 27].map((angle, i) =>
            group(
                rect(-6.5, -100, 13, 90, 4, gradient(["#fff0c0", "#e0b060"]), { stroke: INK, "stroke-width": 2 }) +
                    rect(-5.5, -99, 11, 18, 3, i % 2 ? "#d83a22" : "#f2b52a"),
                `translate(${65 + angle * 0.7} ${118 - Math.abs(angle) * 0.2}) rotate(${angle * 0.8})`,
            ),
        );
        // The cup comes after the slips and hides their lower ends.
        return (
            ellipse(65, 141, 44, 8, "#000", { opacity: 0.3 }) +
            slips.join("") +
            path("M28 66H102L96 138Q65 148 34 138Z", gradient(["#d8563a", "#9c2a1c@.5", "#6a1710"], "right"), {
                stroke: INK,
                "stroke-width": 3,
                "stroke-linejoin": "round",
            }) +
            path("M27 64H103L102 76H28Z", gradient(BRONZE), { stroke: INK, "stroke-width": 2 }) +
            path("M33 126H97L96 135Q65 145 34 135Z", gradient(BRONZE), { stroke: INK, "stroke-width": 1.6 }) +
            inked(letters("签", 65, 113, { size: 32 }), ["#fffbe0", "#ffd75a"], "#4a0f0b", 4)
        );
    },
};

/** By rarity. */
const INKS: { fill: Stops; ink: string; glow: string }[] = [
    { fill: ["#ffffff", "#ffd0f4@.5", "#e860c8"], ink: "#5a0c4a", glow: "#ffe8fa" },
    { fill: ["#fffff0", "#ffe27a@.45", "#f0a010"], ink: "#5a2a08", glow: "#fff2b0" },
    { fill: ["#fffbe0", "#ffc85a@.4", "#ff7a1e@.75", "#d8380e"], ink: "#5a0d08", glow: "#ffe08a" },
];
const SIZE = 84;

/** Characters that the brush font lacks, composed of two others. */
const HALVES: Record<string, [left: string, right: string]> = { 惇: ["忄", "享"] };

function brushed(letter: string, x: number, y: number): string {
    // A letter without an entry in HALVES is drawn whole. The others are set from two narrower
    // parts, moved left by 0.27 and right by 0.16 of the size, about 23 and 13 units.
    const halves = HALVES[letter];
    if (!halves) return letters(letter, x, y, { size: SIZE });
    return letters(halves[0], x - SIZE * 0.27, y, { size: SIZE * 0.92 }) + letters(halves[1], x + SIZE * 0.16, y, { size: SIZE * 0.8 });
}

/** A hero's signature, from top to bottom. */
const signature = (name: string, rare: number): Picture => ({
    w: 116,
    h: name.length * SIZE + 24,
    alone: true,
    draw: () => {
        // `rare` is an index into INKS and has to be 0, 1 or 2; with another value this line
        // throws.
        const { fill, ink, glow } = INKS[rare];
        // Each letter takes 84 units below a margin of 12, with its baseline at 0.86 of that
        // space: the first at 84.24, the second at 168.24. 58 is half the width.
        const d = [...name].map((letter, i) => brushed(letter, 58, 12 + SIZE * (i + 0.86))).join("");
        const edge = (colour: string, width: number): string =>
            path(d, colour, { stroke: colour, "stroke-width": width, "stroke-linejoin": "round" });
        // The same path is stroked from wide to narrow, so each layer leaves a rim of the one
        // beneath: 3.5 of ink, 2.2 of glow, then 1.8 of ink round the fill. The blurless shadow, 5
        // lower, has to come first.
        return (
            group(edge("#000", 14), "translate(0 5)", { opacity: 0.35 }) +
            edge(ink, 15) +
            edge(glow, 8) +
            edge(ink, 3.6) +
            path(d, gradient(fill))
        );
    },
});

export const PICTURES: Pictures = {
    DIVINE_SIGNS_png: wheel("#ffe08a", ["#ffd45a/.45", "#ffb83a/.16@.6", "#ffb83a/0"], "#fff6da"),
    DIVINE_BOARD_png: wheel("#b4673a", ["#ffd76a/.9", "#ffd76a/.35@.7", "#ffd76a/.1"], "#fff6da"),
    DIVINE_LOT_png: lot(["#ff7a4a", "#c8281a"], ["#e8c078", "#fff0c4@.4", "#f0cf8c@.7", "#d0a052"]),
    DIVINE_LOT_HERO_png: lot(["#ffe98a", "#f09a14"], ["#ffb87a", "#ffecc8@.4", "#ffd8a0@.7", "#e88a4a"]),
    DIVINE_CUP_png: cup,
};

/**
 * Built once on import, but cheaply: `signature` just prepares a picture, and letters are set when
 * its `draw` runs.
 */
export const NAMES: Pictures = Object.fromEntries(HERO_LIST.map(({ id, name, rare }) => [`HERO_NAME${id}_png`, signature(name, rare)]));
