/*
 * Draws headgear as SVG text around a skull centred on the origin. Each entry of the table at the
 * end turns one style into a back layer, which head() puts behind the body, and a front layer,
 * which it paints last over face and hair. Within a layer, later pieces cover earlier ones, so the
 * order of the joined strings is the order of depth. Several hats share the same brim, dome, neck
 * guard and gem, and their positions are tuned to one another. Sway moves only loose parts, and
 * these more strongly towards their tips.
 */
import { lineOf, shade, tint } from "../draw/colour";
import { group, oval, patch, path, solid, stroke } from "../draw/svg";
import type { Layers } from "./head";

/**
 * Built by head() for each drawing. It has already filled the gaps there: colour falls back to the
 * person's main colour, trim to the edge colour and then gold, plume to a fixed red. The hats can
 * therefore use the fields without checks.
 */
export interface HatStyle {
    /**
     * Surface of the hat; seams and darker brims are derived from it by lineOf() and shade(). The
     * gold crown, tiara, horns and feather crown do not read it, so a hat colour changes nothing
     * on them.
     */
    colour: string;
    /**
     * Brim, edging and metal parts. For gold, tiara, horns and feather it is the main surface. The
     * scarf, band, straw and official hats ignore it.
     */
    trim: string;
    /**
     * Feathers and tufts, but also the stones of the tiara and, if ornate is set, the gem on the
     * headband.
     */
    plume: string;
    /** The plume's colour was named, so a headband wears it as a gem. */
    ornate: boolean;
    /**
     * Drawing units by which loose ends trail; positive values push them to the left, behind a
     * figure that faces right. The factor grows along a tail: with a sway of 8 the scarf's tip
     * goes from x -66 to -78, while its root at -34 stays fixed to the head.
     */
    sway: number;
}

/**
 * A band over the forehead whose two edges both bow upwards. Halfway along, they lie near y -17
 * and -26, so a gem at about y -21 sits in the middle of it. If this shape moves, the gems on it
 * must move too. Hats add it after their dome to cover the dome's lower rim.
 */
const BRIM = "M-28 -6C-10 -20 26 -22 43.5 -7L44.5 -15C30 -30 -12 -29 -30 -15Z";
/**
 * Shell of the helm and wing helmets. The last part of the outline runs down to y 18 behind the
 * ear, while the front stops at y -8 and leaves the face open. The helm's seams and spike start
 * from its peak near (4, -58), so they depend on that point.
 */
const DOME = "M-43 -2C-48 -38 -24 -58 4 -58C32 -58 48 -38 45 -8C28 -22 -8 -22 -27 -8L-24 18C-34 22 -42 12 -43 -2Z";

/**
 * A stone slightly taller than wide: a radius of 4 gives 4 by 4.6. The white glint has a fixed
 * size and offset and does not grow with the radius, so a very small stone would be mostly glint.
 * Add a gem after the metal on which it sits.
 */
const gem = (x: number, y: number, colour = "#e8433c", r = 4): string =>
    solid(oval(x, y, r, r * 1.15), colour, "ball", 1.5) + patch(oval(x + 1, y - 1.4, 1.2), "#fff");

/**
 * Plates that hang from the helmet over the nape. Both helmets add them after the dome and before
 * the brim, so they cover the dome's rear flap and the brim overlaps their upper corner. The trim
 * line follows the lower edge of the outline and must change with it.
 */
const neckGuard = (colour: string, trim: string): string =>
    solid("M-26 -6C-30 6 -24 22 -20 32C-32 40 -46 38 -54 30C-48 16 -46 6 -43 -8Z", colour, "side") +
    stroke("M-46 10Q-36 14 -26 10M-50 21Q-38 27 -22 21", lineOf(colour), 1.7) +
    stroke("M-53.5 29.5Q-38 40 -20.5 31.5", trim, 3);

/** A string of beads that hangs from a crown. */
const beads = (x: number, y: number, sway: number, trim: string, colour: string): string =>
    stroke(path`M${x} ${y}q${-1 - sway * 0.2} 12 0 22`, trim, 1.4) +
    [6, 12, 18, 22].map(down => patch(oval(x - sway * 0.1, y + down, 2), colour)).join("");

/** One of the two long pheasant feathers. */
function pheasant(shift: number, lift: number, plume: string, sway: number): string {
    // Upper edge, from root to tip. Shift moves the root fully but the tip by only 0.6, and lift
    // moves the tip alone, so two feathers spread by different amounts. Without sway, a shift of
    // 10 and a lift of -6 run from (16, -52) to (-72, -98); -6 and 8 run from (0, -52) to (-81.6,
    // -84).
    const rib = path`M${6 + shift} -52C${-2 + shift} -92 ${-34 + shift - sway} -112 ${-78 + shift * 0.6 - sway * 2} ${-92 + lift}`;
    // Lower edge, back from the tip to a point 5 units right of the root. It starts with a line
    // command and no move, so it is valid only directly after the rib, with which it forms one
    // closed outline.
    const rest = path`L${-76 + shift * 0.6 - sway * 2} ${-87 + lift}C${-34 + shift - sway} -104 ${2 + shift} -88 ${11 + shift} -52Z`;
    // The rib is used twice: as part of the filled shape, and alone as a dashed line for the
    // feather's bars. The small shift moves the bars off the edge and into the feather.
    return (
        solid(rib + rest, plume, "flat", 2) +
        `<path class="d" d="${rib}" fill="none" stroke="${tint(plume, 2)}" stroke-width="3" stroke-dasharray="3 7" transform="translate(2 2.5)"/>`
    );
}

/** Around a skull whose centre is the origin. */
export const HATS: Record<string, (style: HatStyle) => Layers> = {
    /** A general's helmet with neck guard and plume. */
    helm: ({ colour, trim, plume, sway }) => ({
        back:
            solid(
                path`M2 -70C${-18 - sway * 0.4} -98 ${-50 - sway} -92 ${-62 - sway * 1.6} -50C${-50 - sway} -62 ${-44 - sway} -58 ${-38 - sway} -64C-26 -70 -12 -68 2 -62Z`,
                plume,
                "side",
            ) + stroke(path`M-4 -74Q${-30 - sway * 0.5} -84 ${-50 - sway} -64`, tint(plume, 1.4), 2),
        front:
            solid(DOME, colour, "metal") +
            stroke("M4 -57Q-10 -40 -8 -22M4 -57Q24 -42 26 -23", lineOf(colour), 1.6) +
            neckGuard(colour, trim) +
            solid(BRIM, trim, "metal") +
            solid("M4 -58C0 -62 0 -70 4 -78C8 -70 8 -62 4 -58Z", trim, "metal") +
            solid("M16 -12L6 -26L10 -25L16 -37L22 -25L28 -27Z", trim, "metal") +
            gem(16.5, -21, "#e8433c", 3.4),
    }),
    /** A helmet with gold wings. */
    wing: ({ colour, trim }) => ({
        back: solid(`M-30 -30C-52 -36 -62 -56 -58 -76C-50 -62 -38 -58 -24 -52Z`, trim, "metal"),
        front:
            solid(DOME, colour, "metal") +
            neckGuard(colour, trim) +
            solid(BRIM, trim, "metal") +
            solid(
                `M-22 -18C-44 -24 -52 -46 -46 -70C-42 -58 -34 -54 -26 -52C-30 -46 -22 -40 -16 -38C-20 -32 -14 -26 -10 -24Z`,
                trim,
                "metal",
            ) +
            solid("M16 -10L8 -24L16 -44L25 -24Z", trim, "metal") +
            gem(16.5, -23, "#4bb7e8", 4),
    }),
    /** The soldier's brimmed helmet. */
    kettle: ({ colour, trim, plume, sway }) => ({
        front:
            solid("M-36 -12C-38 -42 -18 -54 3 -54C26 -54 42 -40 41 -12Z", colour, "metal") +
            stroke("M3 -54Q-8 -38 -7 -16M3 -54Q18 -40 20 -16", lineOf(colour), 1.6) +
            solid("M-50 -4C-40 -20 -14 -24 6 -24C28 -24 46 -18 52 -6C34 -14 -16 -14 -50 -4Z", colour, "under") +
            solid(path`M3 -55C${-8 - sway * 0.3} -66 ${-22 - sway * 0.6} -62 ${-28 - sway} -46C-18 -52 -8 -52 4 -51Z`, plume, "side") +
            solid(oval(3, -56, 4.2), trim, "metal", 1.6),
    }),
    /** A round cap with a tuft. */
    cap: ({ colour, trim, plume, sway }) => ({
        front:
            solid("M-43 0C-47 -36 -24 -54 4 -54C30 -54 46 -38 44 -8C28 -20 -8 -20 -26 -8L-23 16C-34 20 -42 12 -43 0Z", colour, "under") +
            solid(BRIM, trim, "under") +
            solid(path`M3 -53C${-8 - sway * 0.3} -70 ${-26 - sway * 0.6} -66 ${-32 - sway} -46C-20 -54 -8 -52 5 -49Z`, plume, "side") +
            solid(oval(3, -54, 4), trim, "metal", 1.6),
    }),
    /** A scarf wound round the head. */
    scarf: ({ colour, sway }) => ({
        back: solid(
            path`M-34 -10C-50 -14 ${-60 - sway} 0 ${-66 - sway * 1.5} 16L${-56 - sway} 16L${-54 - sway} 26C-46 14 -38 8 -32 2Z`,
            colour,
            "side",
        ),
        front:
            solid("M-42 -2C-48 -34 -26 -56 2 -56C30 -58 46 -36 43 -10C30 -22 -6 -22 -25 -6C-32 -2 -38 0 -42 -2Z", colour) +
            stroke("M-38 -14C-20 -36 14 -42 41 -22M-32 -30C-14 -46 12 -50 32 -40", lineOf(colour), 1.9) +
            solid("M-34 -8C-44 -16 -48 -6 -42 2C-36 8 -28 2 -28 -6Z", colour),
    }),
    /** A headband with two tails. */
    band: ({ colour, plume, sway, ornate }) => ({
        back: solid(
            path`M-34 -8C-50 -10 ${-62 - sway} -4 ${-74 - sway * 1.6} 6L${-66 - sway * 1.4} 12C-52 4 -44 4 -34 0ZM-36 -6C-48 0 ${-56 - sway} 12 ${-62 - sway * 1.6} 26L${-52 - sway} 26C-46 14 -40 6 -32 2Z`,
            colour,
            "side",
        ),
        front:
            solid("M-41 -8C-20 -24 26 -26 43 -10L43 -19C28 -34 -22 -32 -42 -17Z", colour, "side") + (ornate ? gem(17, -22, plume, 4) : ""),
    }),
    /** A strategist's tall cloth hat. */
    guan: ({ colour, trim, sway }) => ({
        back: solid(path`M-30 -20C-44 -4 ${-46 - sway} 18 ${-50 - sway * 1.5} 38L${-34 - sway} 42C-32 20 -26 8 -22 -6Z`, colour, "side"),
        front:
            solid("M-38 -14C-43 -30 -39 -52 -31 -61C-12 -69 20 -69 34 -61C42 -50 46 -32 43 -14C28 -26 -12 -26 -38 -14Z", colour, "side") +
            stroke("M-20 -64C-22 -48 -22 -38 -23 -22M3 -66C1 -50 2 -40 3 -24M25 -63C28 -50 30 -38 28 -22", lineOf(colour), 1.8) +
            solid("M-39 -11C-18 -25 28 -27 43.5 -12L44 -20C28 -36 -20 -34 -40 -20Z", trim, "under") +
            gem(17, -24, "#5fd0a8", 4.2),
    }),
    /** The beaded crown of a ruler. */
    crown: ({ colour, trim, sway }) => ({
        back: solid("M-34 -52L-30 -62L36 -70L40 -60Z", "#3a2a3a", "under"),
        front:
            solid("M-24 -30C-24 -52 -18 -58 2 -58C24 -58 30 -50 30 -32C14 -38 -8 -38 -24 -30Z", colour, "under") +
            solid("M-50 -50L44 -70L56 -64L-36 -42Z", "#4a3346", "under") +
            stroke("M-49 -49.5L-36 -42.5L56 -64", trim, 2.6) +
            [-44, -34, -24].map((x, i) => beads(x, -44 - i * 2, sway, trim, i === 1 ? "#e8433c" : "#fff3c8")).join("") +
            [36, 44, 52].map((x, i) => beads(x, -62 - i, sway, trim, i === 1 ? "#e8433c" : "#fff3c8")).join("") +
            solid(BRIM, trim, "metal") +
            gem(17, -21),
    }),
    /** A prince's gold crown. */
    gold: ({ trim }) => ({
        front:
            solid(
                "M-27 -22L-34 -50L-18 -40L-12 -64L2 -46L15 -74L26 -46L40 -60L38 -42L46 -46L43 -14C28 -30 -10 -32 -27 -22Z",
                trim,
                "metal",
            ) +
            solid(BRIM, trim, "metal") +
            gem(15, -45, "#e8433c", 5) +
            gem(-7, -33, "#4bb7e8", 3) +
            gem(33, -35, "#4bb7e8", 3),
    }),
    // A tiara with a pin behind it from which a pendant hangs. The strand ends at x -47 - sway *
    // 0.5, and the pendant's centre uses the same formula: with a sway of 6 both are at -50.
    // Change one and the pendant comes off its strand.
    tiara: ({ trim, plume, sway }) => ({
        front:
            solid("M-14 -26C-6 -36 2 -40 8 -40L16 -54L24 -40C32 -38 38 -30 42 -18C26 -28 4 -32 -14 -26Z", trim, "metal") +
            gem(16.5, -36, plume, 4) +
            solid(`M-34 -22C-42 -34 -52 -36 -58 -30C-50 -28 -46 -22 -40 -12Z`, trim, "metal") +
            stroke(path`M-46 -24q${-2 - sway * 0.3} 14 ${-1 - sway * 0.5} 24`, trim, 1.8) +
            patch(oval(-47 - sway * 0.5, 2, 3.4), plume),
    }),
    // A blossom at the back of the head. Each petal is drawn above the local origin and then
    // turned about it in steps of 72 degrees, so five close the circle. The petals' inner ends
    // almost meet at the centre, and the disc added last hides them.
    flower: ({ colour, trim }) => ({
        front:
            [0, 72, 144, 216, 288]
                .map(a => group(`translate(-30 -30) rotate(${a})`, solid(oval(0, -7, 5, 6.4), colour, "ball", 1.5)))
                .join("") + patch(oval(-30, -30, 4), trim),
    }),
    // Cone and brim are one outline, so the shared brim is not needed. Its lower edge rises to
    // about y -17 in the middle and keeps the face free. The lines fan out from just below the
    // peak, with two rings across them, and must follow if the outline changes.
    straw: ({ colour }) => ({
        front:
            solid("M-62 -4C-36 -26 -10 -62 4 -64C20 -62 44 -28 64 -8C34 -22 -24 -20 -62 -4Z", colour, "under") +
            stroke(
                "M4 -63L-30 -14M4 -63L-6 -19M4 -63L18 -20M4 -63L42 -16M-26 -32Q4 -42 34 -32M-44 -14Q4 -30 48 -16",
                lineOf(colour),
                1.4,
                0.75,
            ),
    }),
    /** A fur-trimmed hat of the north. */
    fur: ({ colour, trim }) => ({
        front:
            solid("M-40 -14C-42 -44 -20 -62 4 -62C28 -62 44 -44 42 -16Z", colour) +
            solid(
                "M-46 -4L-42 -12L-48 -18L-38 -22L-36 -30L-26 -26L-18 -33L-10 -27L0 -34L8 -27L18 -33L24 -26L34 -30L37 -21L47 -20L44 -12L50 -5L40 -6L34 -10L26 -12L18 -9L8 -13L0 -10L-10 -13L-18 -8L-26 -8L-24 14L-30 10L-36 16L-40 6L-46 6Z",
                trim,
            ),
    }),
    // One horn goes into the back layer and one into the front, so the head stands between them.
    // There is no cap, and head() does not list this hat among the closed ones.
    horns: ({ trim }) => ({
        back: solid("M26 -36C40 -44 46 -56 42 -74C56 -58 54 -38 38 -26Z", trim, "side"),
        front:
            solid("M-24 -30C-42 -38 -50 -54 -44 -76C-34 -62 -22 -54 -8 -42Z", trim, "side") +
            stroke("M-42 -58l9 -4M-37 -48l10 -6", lineOf(trim), 1.7),
    }),
    /** The tall paper hat of the underworld's messenger. */
    wuchang: ({ colour, trim }) => ({
        front:
            solid("M-26 -20L-16 -92C-6 -98 16 -98 24 -92L38 -20C20 -32 -8 -32 -26 -20Z", colour, "side") +
            solid(BRIM, shade(colour), "under") +
            stroke("M5 -84v30M-4 -74h18M-4 -62h18", trim, 4),
    }),
    /** A clerk's hat with two wings. */
    official: ({ colour }) => ({
        back: solid("M-30 -34C-50 -46 -70 -42 -74 -34C-62 -28 -44 -28 -28 -26Z", colour, "under"),
        front:
            solid(
                "M-42 0C-47 -30 -34 -40 -24 -42C-20 -62 22 -66 28 -44C38 -40 46 -30 44 -8C28 -22 -8 -22 -26 -8L-24 14C-34 18 -41 10 -42 0Z",
                colour,
            ) +
            solid("M34 -32C48 -42 62 -40 66 -34C58 -28 46 -26 38 -25Z", colour, "under") +
            solid(BRIM, shade(colour), "under") +
            gem(16, -22, "#5fd0a8", 4),
    }),
    /** A gold crown with two pheasant feathers. */
    feather: ({ trim, plume, sway }) => ({
        back: pheasant(10, -6, plume, sway),
        front:
            solid(
                "M-24 -22C-30 -40 -22 -50 -16 -58L-4 -50L4 -72L14 -52L28 -60C36 -48 42 -34 43 -14C28 -30 -10 -32 -24 -22Z",
                trim,
                "metal",
            ) +
            solid(BRIM, trim, "metal") +
            gem(15, -36, "#e8433c", 5.2) +
            pheasant(-6, 8, plume, sway) +
            gem(3, -52, "#e8433c", 5) +
            gem(19, -53, "#e8433c", 4.4),
    }),
};
