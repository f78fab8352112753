/*
 * Draws hair in two parts, one to go behind the head and one to go over the skull, so the caller
 * can paint the head between them. The style is the key for both, and they must be given the same
 * colour to match. Only the part behind moves with the sway.
 */
import { tint } from "../draw/colour";
import { oval, patch, path, solid, stroke } from "../draw/svg";
import type { PersonLook } from "./look";

type Hair = NonNullable<PersonLook["hair"]>;

/**
 * Styles without an entry have nothing behind the head and yield an empty string. Sway is
 * subtracted from x, more at the tips than higher up: in the long style a sway of 5 moves the end
 * from -46 to -54.
 */
const FALLING: Partial<Record<Hair, (colour: string, sway: number) => string>> = {
    long: (colour, sway) =>
        solid(
            path`M-30 -22C-52 -6 ${-50 - sway} 34 ${-46 - sway * 1.6} 66C${-36 - sway} 62 -30 66 ${-22 - sway} 72C-12 60 6 52 12 34L20 -10Z`,
            colour,
            "side",
        ) + stroke(path`M-38 6Q${-42 - sway} 34 ${-37 - sway} 58M-28 20Q${-28 - sway} 44 ${-24 - sway} 62`, tint(colour, 1.3), 1.8),
    pony: (colour, sway) =>
        solid(
            path`M-18 -44C-48 -64 ${-74 - sway} -36 ${-66 - sway * 1.6} 14C${-60 - sway} 10 ${-56 - sway} 2 ${-52 - sway} -2C-46 -20 -36 -30 -20 -32Z`,
            colour,
            "side",
        ) + stroke(path`M-28 -45Q${-60 - sway} -44 ${-62 - sway} -6`, tint(colour, 1.3), 1.8),
    wild: colour =>
        solid(`M10 -46L-14 -60L-18 -50L-40 -54L-36 -40L-58 -34L-46 -22L-62 -8L-48 0L-58 18L-42 18L-44 36L-26 28L-10 34L20 -10Z`, colour),
    mid: (colour, sway) =>
        solid(path`M-28 -22C-46 -10 ${-48 - sway} 16 ${-46 - sway} 36L-36 32L-30 42L-20 34L-6 40L20 -10Z`, colour, "side"),
};

/**
 * An open path that runs from (-24, 22) over the skull to (42, -3). Each edge below goes on from
 * there and returns to the start to close it, so an edge can't be used alone and has to keep that
 * end point.
 */
const CROWN = "M-24 22C-34 20 -42 6 -42 -6C-44 -34 -22 -48 4 -48C30 -48 45 -32 42 -3";
const COMBED = "C40 -12 36 -20 26 -23C12 -21 0 -21 -9 -13C-15 -7 -15 4 -18 12C-19 17 -21 20 -24 22Z";
const FRINGE = "C40 -6 38 -9 35 -13L31 -3L24 -15L15 -2L9 -15L-3 -1L-6 -11C-12 -6 -13 4 -15 13L-20 8L-24 22Z";
const PARTED = "C44 8 43 16 40 22C38 12 38 -2 30 -16C22 -8 6 -4 -8 -6C-13 0 -13 12 -14 26C-18 30 -22 28 -24 22Z";
/**
 * The type asks for an edge for every style except bald, which hairOver returns early.
 */
const EDGES: Record<Exclude<Hair, "bald">, string> = {
    top: COMBED,
    pony: COMBED,
    bangs: FRINGE,
    wild: FRINGE,
    mid: FRINGE,
    long: PARTED,
    buns: PARTED,
};

/** What hangs behind the head. */
export const hairBehind = (hair: Hair, colour: string, sway: number): string => FALLING[hair]?.(colour, sway) ?? "";

/** What covers the skull and frames the face. */
export function hairOver(hair: Hair, colour: string, ribbon: string | undefined, covered: boolean): string {
    if (hair === "bald") return "";
    const light = tint(colour, 1.4);
    const cap =
        solid(CROWN + EDGES[hair], colour) + stroke("M-24 -28Q-16 -40 0 -42", light, 3.4, 0.9) + stroke("M5 -42.5l3 -.1", light, 3.4, 0.9);
    // Comes before the test for a covered head, so buns stay visible under headgear, while the top
    // knot and the ribbon of the pony tail are left out.
    if (hair === "buns") return buns(colour, ribbon ?? "#e8433c", cap);
    if (covered) return cap;
    if (hair === "top") return cap + topKnot(colour, ribbon ?? "#f0c14b");
    if (hair === "pony") return cap + solid("M-26 -46L-14 -52L-8 -42L-20 -35Z", ribbon ?? "#d8362f", "under");
    return cap;
}

const topKnot = (colour: string, ring: string): string =>
    solid(oval(-6, -52, 11, 10), colour) +
    stroke("M-11 -56q5 -4 9 -1", tint(colour, 1.4), 2.2) +
    solid("M-15 -47q9 5 18 0l1 6q-10 5 -20 0Z", ring, "metal", 1.6);

/**
 * The buns are painted before the cap, which hides where they join the head, and the ribbons go on
 * top of it.
 */
const buns = (colour: string, ribbon: string, cap: string): string =>
    solid(oval(-30, -42, 13, 12), colour) +
    solid(oval(30, -47, 11, 10), colour) +
    cap +
    patch(oval(-24, -33, 3.6), ribbon) +
    patch(oval(26, -38, 3.2), ribbon);
