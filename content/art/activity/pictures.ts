/*
 * Draws the prize wheel, its pointer and a tick as SVG text. Sectors and lamps share one system of
 * angles: `turn` changes a position counted in sectors into radians, and `at` changes an angle and
 * a radius into coordinates round the middle of the wheel. Shapes are joined as strings, and what
 * comes later covers what came before, so the order of the terms matters.
 */
import type { Pictures } from "../interface/picture";
import { BRONZE, INK } from "../palette";
import { circle, ellipse, gradient, line, path, type Stops } from "../svg";

const SIZE = 420;
const MIDDLE = SIZE / 2;
const PRIZES = 8;

/**
 * Angle 0 points to the right, and angles grow clockwise because y grows downwards in SVG: `at(0,
 * 188)` is "398.0 210.0". The space lets the result go straight into path data.
 */
const at = (angle: number, radius: number): string =>
    `${(MIDDLE + radius * Math.cos(angle)).toFixed(1)} ${(MIDDLE + radius * Math.sin(angle)).toFixed(1)}`;

/**
 * Takes fractions too: `turn(2)` is a quarter of the circle, straight down, and lamps ask for
 * halves.
 */
const turn = (part: number): number => (2 * Math.PI * part) / PRIZES;

/** A sector of the wheel, by turns red and paper. */
function field(index: number): string {
    const colours: Stops = index % 2 ? ["#fff6df", "#f1d6a0"] : ["#f0694a", "#b02a18"];
    // From the middle to the rim, along the arc and back. A sector covers 45 degrees, so the flags
    // ask for the short arc, clockwise.
    const d = `M${MIDDLE} ${MIDDLE}L${at(turn(index), 188)}A188 188 0 0 1 ${at(turn(index + 1), 188)}Z`;
    return path(d, gradient(colours), { stroke: INK, "stroke-width": 2.4, "stroke-linejoin": "round" });
}

/** Lamps on the rim. */
function lamp(index: number): string {
    // Half a sector lies between two lamps, so even ones sit on the borders of sectors and odd
    // ones in between. At radius 199 a lamp reaches from 193.6 to 204.4, inside the bronze rim
    // between 191 and 206.5.
    const [x, y] = at(turn(index / 2), 199)
        .split(" ")
        .map(Number);
    return circle(x, y, 5.4, INK) + circle(x, y, 4, index % 2 ? "#fff6c8" : "#ffb02a") + ellipse(x - 1.2, y - 1.4, 1.4, 1, "#fff");
}

/** The prize wheel with eight sectors, and its pointer, which points to the right. */
export const PICTURES: Pictures = {
    ACTIVITY_WHEEL_png: {
        w: SIZE,
        h: SIZE + 8,
        // The shadow lies 8 lower than the wheel and ends at 426, hence the 8 added to the height.
        draw: () =>
            circle(MIDDLE, MIDDLE + 8, 208, "#000", { opacity: 0.35 }) +
            circle(MIDDLE, MIDDLE, 209, INK) +
            circle(MIDDLE, MIDDLE, 206.5, gradient(BRONZE)) +
            circle(MIDDLE, MIDDLE, 191, INK) +
            Array.from({ length: PRIZES }, (_, i) => field(i)).join("") +
            Array.from({ length: 2 * PRIZES }, (_, i) => lamp(i)).join("") +
            circle(MIDDLE, MIDDLE, 188, "none", { stroke: "#ffe890", "stroke-width": 2, opacity: 0.5 }) +
            circle(MIDDLE, MIDDLE, 104, INK, { opacity: 0.25 }) +
            circle(MIDDLE, MIDDLE, 101, INK) +
            circle(MIDDLE, MIDDLE, 98.6, gradient(BRONZE)) +
            circle(MIDDLE, MIDDLE, 91, gradient(["#7a1a12", "#4a0f0b"]), { stroke: INK, "stroke-width": 2 }),
    },
    ACTIVITY_HAND_png: {
        w: 236,
        h: 60,
        // The round hub is centred at 118, half the width, and comes last to cover the blunt end
        // of the arrow.
        draw: () =>
            path("M118 20H196V7L232 31L196 55V42H118Z", "#000", { opacity: 0.3 }) +
            path("M118 18H196V4L232 29L196 54V40H118Z", gradient(["#fff08a", "#ffc62e@.48", "#f08a14@.52", "#ffb62c"]), {
                stroke: INK,
                "stroke-width": 2.6,
                "stroke-linejoin": "round",
            }) +
            path("M122 22H200V13L219 26", "none", { stroke: "#fff", "stroke-width": 2, opacity: 0.6, "stroke-linecap": "round" }) +
            circle(118, 29, 26, INK) +
            circle(118, 29, 23.6, gradient(BRONZE)) +
            circle(118, 29, 15, gradient(["#ff8a5a", "#b81e14"], "round"), { stroke: INK, "stroke-width": 1.6 }),
    },
    /** Over a prize that was won. */
    ACTIVITY_TICK_png: {
        w: 46,
        h: 40,
        // One tick in three widths, the widest first: 12 under 7.4 leaves a dark edge of 2.3 on
        // each side.
        draw: () =>
            line("M8 21l11 11L38 8", "#173f08", 12) + line("M8 21l11 11L38 8", "#8fe03a", 7.4) + line("M9 20l10 10L36 9", "#e0ffb0", 2),
    },
};
