/*
 * Supplies the beards as functions from a colour and a sway to SVG markup, chosen by key. Most
 * styles are a beard shape with the shared moustache laid on or beside it. Sway is subtracted from
 * the x of the loose ends, while the roots at the jaw keep their place, so the hair bends instead
 * of sliding.
 */
import { tint } from "../draw/colour";
import { patch, path, solid, stroke } from "../draw/svg";

/**
 * Length moves the tips outwards and down; a negative one shortens them. The left tip shifts by
 * the full length and the right one by 0.4 of it, so 3 moves them from -4 to -7 and from 33 to
 * 34.2.
 */
const moustache = (colour: string, length: number): string =>
    solid(
        path`M16.5 19C8 14.5 0 19 ${-4 - length} ${28 + length}C5 ${28 + length * 0.4} 12 27 16.5 22.6C21 27 27 27 ${33 + length * 0.4} ${28 + length}C32 19 24 15 16.5 19Z`,
        colour,
        "flat",
        1.4,
    );

/** They hang on the jaw line and leave the mouth free. */
export const BEARDS: Record<string, (colour: string, sway: number) => string> = {
    moustache: colour => moustache(colour, 0),
    goatee: (colour, sway) =>
        moustache(colour, -1) + solid(path`M10 30Q16 27 22 30Q22 42 ${15 - sway * 0.3} 50Q9 42 10 30Z`, colour, "flat", 1.4),
    // Has its own moustache with hanging ends, which sway by 0.3 against 0.5 for the tip of the
    // beard.
    three: (colour, sway) =>
        solid(path`M9 31Q16 28 23 31Q23 52 ${15 - sway * 0.5} 66Q8 50 9 31Z`, colour, "side", 1.6) +
        stroke(path`M15 34Q16 48 ${15 - sway * 0.4} 58`, tint(colour, 1.2), 1.4) +
        solid(
            path`M16 20C8 16 0 22 ${-5 - sway * 0.3} 46C4 40 10 28 16.5 23.5C22 28 28 38 ${34 - sway * 0.3} 44C34 24 25 16 16 20Z`,
            colour,
            "flat",
            1.4,
        ),
    // The tip moves by 1.4 times the sway and the sides by less. The beard covers the mouth area,
    // so a mouth is painted on top of it, and the moustache comes last.
    long: (colour, sway) =>
        solid(
            path`M-20 8C-24 26 ${-16 - sway} 62 ${8 - sway * 1.4} 90C${28 - sway} 72 40 40 37.5 8C34 18 28 21 16.5 19C4 21 -12 20 -20 8Z`,
            colour,
            "side",
        ) +
        stroke(
            path`M-8 26Q${-8 - sway} 52 ${5 - sway * 1.3} 76M8 32Q${8 - sway * 0.6} 58 ${9 - sway * 1.3} 80M22 32Q${24 - sway * 0.5} 54 ${14 - sway} 74`,
            tint(colour, 1.2),
            1.8,
        ) +
        patch("M10 25q6.5 -3 13 0q-1 5.6 -6.5 5.6q-6 0 -6.5 -5.6Z", "#9c3a34") +
        moustache(colour, 3),
    // Takes no sway: the shape is fixed and carries its own open mouth with teeth.
    full: colour =>
        solid(
            `M-24 0C-32 12 -32 26 -24 30L-25 37L-15 37L-13 46L-3 43L4 53L13 45L22 50L27 40L36 38L35 29C40 22 41 10 38 2C36 14 28 18 16.5 17C2 18 -14 16 -24 0Z`,
            colour,
        ) +
        patch("M7 24q9.5 -4 18 0q-1 8.5 -9 8.5q-8 0 -9 -8.5Z", "#9c2f30") +
        patch("M9 24q7.5 -2.6 14.4 0l-1 2.6q-6 -1.4 -12.4 0Z", "#fff") +
        moustache(colour, 1),
    short: colour =>
        solid("M-25 0C-28 16 -22 32 -6 38C10 43 26 41 33 31C39 24 40 12 38.5 3C36 15 28 18 16.5 17.5C2 18 -16 15 -25 0Z", colour) +
        patch("M8.5 24q8 -3 15.5 0q-1.6 5 -7.5 5q-6.4 0 -8 -5Z", "#a8453c") +
        moustache(colour, -1),
    // A see-through patch, so the skin shows through, with a plain line for the mouth.
    stubble: colour =>
        patch("M-22 10C-20 28 -4 36 8 35C22 36 34 26 37 8C33 17 27 18.5 16.5 17.5C2 18 -14 20 -22 10Z", colour, 0.28) +
        stroke("M10.5 24q6 3 11 0", "#7a2a2a", 2.2),
};
