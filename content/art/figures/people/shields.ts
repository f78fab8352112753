/*
 * Draws shields around the point where they are held, from the rim inwards, with the colour for
 * the face and the trim for metal parts. In person.ts an off-hand item found here is a shield, and
 * other names are looked up as weapons.
 */
import { lineOf, tint } from "../draw/colour";
import { oval, patch, solid, stroke } from "../draw/svg";

export const SHIELDS: Record<string, (colour: string, trim: string) => string> = {
    round: (colour, trim) =>
        solid(oval(0, 0, 24, 27), trim, "metal") +
        solid(oval(1, 0, 18.5, 21.5), colour) +
        stroke(oval(1, 0, 12, 14), tint(colour, 1.4), 1.8) +
        solid(oval(2, 0, 6.5, 7.5), trim) +
        [
            [0, -24],
            [0, 24],
            [-21, 0],
            [21.4, 0],
        ]
            .map(([x, y]) => patch(oval(x, y, 1.8), "#7a4a22"))
            .join(""),
    tower: (colour, trim) =>
        solid("M-20 -34C-8 -40 12 -40 22 -34L22 34C12 40 -8 40 -20 34Z", trim, "metal") +
        solid("M-15 -30C-6 -34 10 -34 17 -30L17 30C10 34 -6 34 -15 30Z", colour, "side") +
        solid("M1 -21C10 -20 14 -12 13 -3L8 11L4 7L1 12L-2 7L-6 11L-11 -3C-12 -12 -8 -20 1 -21Z", trim, "metal") +
        patch("M-7 -8L-1 -5L-3 0L-8 -2ZM9 -8L3 -5L5 0L10 -2Z", "#c8302c") +
        stroke("M-12 22q13 5 26 0", tint(colour, 1.4), 2),
    // The rings keep the outline's proportion of 28 to 25, which is 1.12: radius 21 gets a height
    // of 23.52.
    rattan: (colour, trim) =>
        solid(oval(0, 0, 25, 28), colour) +
        [21, 16, 11, 6].map(r => stroke(oval(0, 0, r, r * 1.12), lineOf(colour), 1.4, 0.7)).join("") +
        stroke("M0 -27V27M-25 0H25M-17 -19L17 19M17 -19L-17 19", lineOf(colour), 1.1, 0.55) +
        solid(oval(0, 0, 5), trim, "ball", 1.6),
};
