/*
 * Provides whole heads for creatures, returned as layers instead of one string so that a part can
 * go behind the head. The style brings the colours and the shapes are fixed. Within a layer the
 * order of the pieces decides what covers what.
 */
import { tint } from "../draw/colour";
import { INK, oval, patch, path, solid, stroke } from "../draw/svg";
import type { Layers } from "./head";

/**
 * Every style has to give all four colours, though a head may leave some unused: the skull reads
 * only colour and iris.
 */
interface CreatureStyle {
    colour: string;
    /** Horns. */
    trim: string;
    iris: string;
    hair: string;
}

/**
 * The lid falls from left to right, towards the side the creature faces, and its stroke runs past
 * both corners to cover the upper edge of the iris colour.
 */
const slitEye = (x: number, y: number, iris: string): string =>
    patch(path`M${x - 8} ${y - 5}L${x + 7} ${y - 1}Q${x + 5} ${y + 6} ${x - 1} ${y + 6}Q${x - 8} ${y + 4} ${x - 8} ${y - 5}Z`, iris) +
    patch(oval(x + 1, y + 1, 2.2, 3), INK) +
    stroke(path`M${x - 10} ${y - 7}L${x + 8} ${y - 2}`, INK, 3.2);

/** Heads of those below the ground. */
export const CREATURES: Record<string, (style: CreatureStyle) => Layers> = {
    // The far horn goes into the back layer, so the skull hides its root. The near horn is in
    // front, and the hair is painted last to lap over where it joins the head.
    ox: ({ colour, trim, iris, hair }) => ({
        back: solid("M30 -26C44 -30 56 -42 54 -60C66 -44 60 -22 40 -14Z", trim, "side"),
        front:
            solid(
                "M-34 -6C-38 -34 -16 -44 4 -42C24 -42 36 -30 38 -12C54 -8 60 6 54 20C46 34 18 38 2 32C-20 30 -32 14 -34 -6Z",
                colour,
                "soft",
            ) +
            solid("M20 0C34 -10 56 -2 57 12C56 30 34 36 20 28C10 20 10 8 20 0Z", tint(colour, 1.6), "soft") +
            patch(oval(32, 10, 3, 4), INK) +
            patch(oval(48, 9, 2.6, 3.6), INK) +
            stroke("M22 24q16 5 30 -2", INK, 2) +
            stroke("M36 14q4 12 9 0", "#f0c14b", 3) +
            slitEye(8, -8, iris) +
            solid("M-24 -12C-44 -22 -56 -16 -58 -6C-48 2 -36 4 -24 0Z", colour, "soft") +
            solid("M-18 -30C-38 -30 -52 -44 -50 -66C-42 -56 -26 -48 -6 -42Z", trim, "side") +
            solid("M-10 -44C0 -56 16 -54 24 -44C20 -36 18 -30 22 -24C14 -28 10 -28 6 -24C4 -30 -4 -30 -8 -26Z", hair),
    }),
    // Has no back layer. The dark sockets come before the glowing irises, and the right iris is
    // smaller because that side is turned away.
    skull: ({ colour, iris }) => ({
        front:
            solid(
                "M-37 -4C-39 -34 -18 -44 4 -44C30 -44 42 -26 40 -2C40 8 36 14 32 18L31 32C22 38 4 38 -4 34L-6 22C-28 22 -36 10 -37 -4Z",
                colour,
                "soft",
            ) +
            patch(
                "M-8 -4C-4 -12 10 -12 13 -2C13 8 6 14 -1 13C-8 10 -10 4 -8 -4ZM20 -4C24 -12 34 -10 36 -3C36 6 32 12 27 12C21 10 19 4 20 -4Z",
                "#3a2230",
            ) +
            patch(oval(4, 2, 4, 4.6), iris) +
            patch(oval(28, 2, 3.2, 4), iris) +
            patch("M16 12l3.4 7h-6.6Z", "#3a2230") +
            stroke("M3 25h27M9 22v10M16 22v12M23 22v11", "#5a3a42", 2),
    }),
};
