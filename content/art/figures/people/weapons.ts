/*
 * Holds the weapons as data plus a drawing function each, all with the grip at the origin and the
 * weapon lying along +x. The caller turns and scales the drawing to the near hand, while trail.ts
 * uses the measurements to place its light, so a reshaped weapon needs its numbers changed too.
 * Within a drawing, later shapes cover earlier ones, which is why collars and sockets tend to
 * follow the parts they join. Bow and arrow are separate functions because they depend on both
 * hands. Only types come from pose.ts, which itself reads this table at run time.
 */
import { lineOf } from "../draw/colour";
import { group, INK, oval, patch, path, solid, stroke } from "../draw/svg";
import { GOLD, STEEL, WOOD } from "./look";
import type { MoveSet, Pose } from "./pose";

/** Drawn along +x from the grip, with the cutting edge on +y. */
export interface Weapon {
    /**
     * Selects the attack and with it the kind of trail: thrust gets a lens along the shaft, other
     * striking sets an arc.
     */
    moves: MoveSet;
    /** The part of it that leaves a trail, measured from the grip. */
    tip: number;
    /**
     * Where the bright part begins. It must be less than tip, as the arc's width is 0.8 of the
     * difference: 35.2 for the sword before scaling. Thrusts don't read it.
     */
    inner: number;
    /** For two hands: how far along the shaft the other one holds it. */
    hold?: number;
    /** Changes to the stance of the move set while this weapon is carried. */
    stance?: Partial<Pose>;
    /**
     * Used when the look names no trail colour of its own; without either, a pale yellow is taken.
     */
    trail?: string;
    draw: (colour: string | undefined, _trim: string, sway: number) => string;
}

/**
 * A straight bar along the axis. The radius is half the thickness, and a negative start reaches
 * behind the grip.
 */
const shaft = (from: number, to: number, colour = WOOD, radius = 2.6): string =>
    solid(`M${from} ${-radius}L${to} ${-radius}L${to} ${radius}L${from} ${radius}Z`, colour, "under");

/**
 * Hangs towards +y and turns with the weapon. The root stays at x while sway draws the ends back
 * towards the grip: at x 50 the rear end goes from 39 to 36 for sway 3.
 */
const tassel = (x: number, colour: string, sway: number): string =>
    solid(
        path`M${x - 4} 1C${x - 10} 6 ${x - 13 - sway * 0.6} 14 ${x - 11 - sway} 20L${x - 5 - sway} 17L${x - 1 - sway} 21C${x + 4} 13 ${x + 5} 6 ${x + 4} 1Z`,
        colour,
        "flat",
        1.6,
    );

/**
 * Looked up by the name in the look. The bow has no entry: person.ts handles it first, joints
 * finds no hold and so leaves the far hand free, and trail.ts draws nothing for it.
 */
export const WEAPONS: Record<string, Weapon> = {
    sword: {
        moves: "slash",
        tip: 62,
        inner: 18,
        // An undefined colour falls back to steel here, and the same default mechanism serves the
        // other weapons. The guard is painted after the blade to hide its root.
        draw: (colour = STEEL, trim) =>
            solid("M8 -4L52 -4.6L63 0L52 4.6L8 4Z", colour, "under") +
            stroke("M12 0H54", "#fff", 1.6) +
            solid("M6 -9.5C10 -8 10 8 6 9.5L3 9.5L3 -9.5Z", trim, "metal") +
            shaft(-10, 4, "#7a3030", 2.8) +
            solid(oval(-11, 0, 3.8), trim, "metal", 1.5),
    },
    sabre: {
        moves: "slash",
        tip: 60,
        inner: 18,
        // The point rises to y -14 while the belly of the blade bulges towards +y, the cutting
        // side.
        draw: (colour = STEEL, trim) =>
            solid("M7 -4C26 -6 44 -8 60 -14C58 0 48 9 32 8L7 5Z", colour, "under") +
            stroke("M12 1.4C28 2.4 44 2 54 -6", "#fff", 1.7) +
            solid(oval(5, 0, 3, 8.6), trim, "metal") +
            shaft(-11, 4, "#3e2a30", 2.8) +
            stroke("M-12 2q-4 8 -1 14", "#d8362f", 3),
    },
    cleaver: {
        moves: "slash",
        tip: 54,
        inner: 16,
        // The rings sit across the back of the blade, on the side away from the cutting edge, and
        // stay gold whatever the trim.
        draw: (colour = STEEL) =>
            solid("M7 -5L48 -8L56 -4L50 13C36 15 20 12 7 6Z", colour, "under") +
            stroke("M12 7q18 5 36 2.6", "#fff", 1.8) +
            [16, 26, 36].map(x => stroke(oval(x, -8, 3), GOLD, 1.8)).join("") +
            shaft(-11, 6, "#6a3a2a", 3),
    },
    glaive: {
        moves: "chop",
        tip: 92,
        inner: 48,
        hold: 27,
        // The shaft ends at 54, exactly where the blade begins, and the collar from 48 to about 62
        // comes last to cover that joint and the tassel's root. A hold above 0 allows the second
        // hand on the shaft, but joints takes the actual distance from the pose.
        draw: (colour = STEEL, trim, sway) =>
            shaft(-44, 54, "#a8322c", 2.9) +
            solid("M-52 0L-44 -4.4L-44 4.4Z", trim, "metal", 1.6) +
            tassel(50, "#e8433c", sway) +
            solid("M54 -5L62 -8L60 -17L68 -10C80 -13 92 -10 100 -18C102 2 92 19 72 19C62 18 57 12 54 6Z", colour, "under") +
            stroke("M62 11C76 16 90 8 96 -6", "#fff", 2.4) +
            stroke("M64 -1C74 -4 82 -3 90 -6", "#5fae8c", 2.6) +
            solid("M48 -7L58 -6C62 -2 62 3 58 7L48 7Z", trim, "metal"),
    },
    spear: {
        moves: "thrust",
        tip: 92,
        inner: 64,
        hold: 28,
        // The head reaches 94, close to the tip of 92. A thrust's light ends 16 beyond the scaled
        // tip, so at size 1.08 it goes to about 115.4 + 16 = 131.4.
        draw: (colour = STEEL, trim, sway) =>
            shaft(-44, 68, WOOD, 2.5) +
            tassel(66, "#e23a32", sway) +
            solid("M68 -3L74 -7.5L94 0L74 7.5L68 3Z", colour, "under") +
            stroke("M72 0H88", "#fff", 1.7) +
            solid(oval(67, 0, 3, 4.6), trim, "metal", 1.5),
    },
    halberd: {
        moves: "chop",
        tip: 98,
        inner: 52,
        hold: 27,
        // A spike on the axis and a crescent on the cutting side, which hangs from a neck only 4
        // wide between x 56 and 60. The sleeve from 52 to 72 covers both roots, so keep it last.
        draw: (colour = STEEL, trim, sway) =>
            shaft(-46, 70, "#3c2f48", 2.9) +
            solid("M-54 0L-46 -4.4L-46 4.4Z", trim, "metal", 1.6) +
            tassel(58, "#c04ad0", sway) +
            solid("M70 -4L78 -8L102 0L78 8L70 4Z", colour, "under") +
            solid("M60 4L60 10C66 12 74 10 82 4C86 14 78 27 62 27C50 26 46 18 47 9C50 14 54 14 56 10L56 4Z", colour, "under") +
            stroke("M52 20q10 7 24 -2M76 0H94", "#fff", 2) +
            solid("M52 -5H72V5H52Z", trim, "metal"),
    },
    /** A short halberd for one hand. */
    ji: {
        moves: "slash",
        tip: 64,
        inner: 24,
        // Built like the halberd, but without a hold, so the far hand never goes to its shaft.
        draw: (colour = STEEL, trim) =>
            shaft(-14, 46, "#3c2f48", 3) +
            solid("M44 -3.5L50 -6.5L68 0L50 6.5L44 3.5Z", colour, "under") +
            solid("M36 4L36 9C41 11 48 9 54 4C59 14 51 25 39 25C28 24 24 16 25 8C29 13 33 13 34 9L33 4Z", colour, "under") +
            stroke("M30 19q9 5 20 -2M50 0H61", "#fff", 1.9) +
            solid("M30 -5H46V5H30Z", trim, "metal"),
    },
    snake: {
        moves: "thrust",
        tip: 98,
        inner: 62,
        hold: 28,
        // The head winds around the axis and ends in two points with a notch at 95, so the tip of
        // 98 lies between notch and points.
        draw: (colour = STEEL, trim, sway) =>
            shaft(-44, 62, "#4a3030", 3) +
            tassel(60, "#e23a32", sway) +
            solid("M62 -4C68 -12 74 -10 78 -5C82 -1 86 -3 89 -8L102 -9L95 -2L101 4C92 8 84 10 78 6C73 2 70 6 62 5Z", colour, "under") +
            stroke("M66 -2C72 -6 78 4 92 -2", "#fff", 2) +
            solid(oval(61, 0, 4, 6), trim, "metal", 1.6),
    },
    axe: {
        moves: "slash",
        tip: 54,
        inner: 22,
        // The larger blade faces +y and the smaller one is behind it. Both start 3 from the axis,
        // inside the socket that is painted over them.
        draw: (colour = STEEL, trim) =>
            shaft(-14, 50, WOOD, 3) +
            solid("M32 3C30 14 24 20 20 23C32 30 50 28 57 18C54 14 48 8 47 3Z", colour, "under") +
            solid("M33 -3C32 -9 30 -13 27 -16C36 -20 46 -18 51 -13C48 -10 46 -7 46 -3Z", colour, "under") +
            stroke("M25 22.6q16 4 28 -4", "#fff", 2.2) +
            solid("M31 -5H48V5H31Z", trim, "metal"),
    },
    hammer: {
        moves: "slash",
        tip: 58,
        inner: 26,
        // The head spans 28 to 62 and is painted over the shaft, whose end at 36 disappears inside
        // it. The colour applies to the head alone, with its grooves derived from it.
        draw: (colour = "#e8b53c", trim) =>
            shaft(-14, 36, "#7a4030", 3.2) +
            solid(oval(45, 0, 17, 16), colour) +
            stroke("M45 -16Q34 0 45 16M45 -16Q57 0 45 16M29 -5Q45 0 61 -5M29 6Q45 10 61 6", lineOf(colour), 1.6, 0.8) +
            solid(oval(29, 0, 3, 6), trim, "metal", 1.5),
    },
    club: {
        moves: "slash",
        tip: 58,
        inner: 20,
        // The sign of y points each spike away from the axis: one at y -8 has its point at -14,
        // one at 8 has it at 14. A spike at y 0 would come out flat.
        draw: (colour = "#8c5a36") =>
            solid("M-12 -3L20 -4C34 -10 52 -12 58 -6C62 0 62 4 57 8C50 12 34 9 20 5L-12 3Z", colour, "under") +
            [
                [28, -6],
                [38, -8],
                [48, -8],
                [32, 6],
                [43, 8],
                [52, 7],
            ]
                .map(([x, y]) => solid(path`M${x - 3} ${y}L${x} ${y + Math.sign(y) * 6}L${x + 3} ${y}Z`, "#e9e3d6", "flat", 1.4))
                .join(""),
    },
    maces: {
        moves: "slash",
        tip: 58,
        inner: 16,
        // Draws a single rod; a second one appears only if the look names it for the off hand. The
        // cross lines grow from 8 to 10 as the rod widens.
        draw: (colour = "#e0a83c", trim) =>
            solid("M6 -3.6L56 -5L60 0L56 5L6 3.6Z", colour, "under") +
            stroke("M16 -4V4M26 -4V4M36 -4.5V4.5M46 -5V5", lineOf("#e0a83c"), 1.7) +
            solid(oval(5, 0, 3, 7.5), trim, "metal", 1.6) +
            shaft(-11, 4, "#5a2c34", 2.8),
    },
    fan: {
        moves: "cast",
        tip: 46,
        inner: 18,
        trail: "#8ff0e0",
        draw: (colour = "#fbf8f2", trim) => {
            const f = colour;
            let s = "";
            // Goes from the outer feathers inwards, so the middle one lies on top. A feather is 42
            // long, so at 52 degrees its end is about 26 ahead and 33 to the side.
            for (const a of [-52, 52, -35, 35, -18, 18, 0])
                s += group(
                    `rotate(${a})`,
                    solid("M6 -2C16 -9 34 -9 42 0C34 9 16 9 6 2Z", f, "flat", 1.6) +
                        patch("M33 -6.4Q40 -4 42 0Q40 4 33 6.4Q36 0 33 -6.4Z", a === 0 || Math.abs(a) > 30 ? "#5a7c9c" : "#78a0b8") +
                        stroke("M10 0H32", "#c2b8ae", 1.3),
                );
            // The hub must follow the feathers, since it hides where they meet.
            return (
                s + solid(oval(7, 0, 6), trim, "metal", 1.6) + shaft(-13, 4, "#7a4a30", 2.5) + stroke("M-12 1q-3 8 -1 14", "#e8433c", 2.6)
            );
        },
    },
    staff: {
        moves: "cast",
        tip: 62,
        inner: 40,
        trail: "#c79bff",
        // The colour goes to the orb and to the fainter, larger disc behind it, which makes a
        // glow. Both share the centre 63, so move them together.
        draw: (colour = "#7df0d8", trim) =>
            shaft(-46, 48, "#6a4632", 2.8) +
            solid("M46 -3C44 -14 56 -20 66 -14C60 -14 56 -10 58 -6L58 6C56 10 60 14 66 14C56 20 44 14 46 3Z", trim, "metal") +
            patch(oval(63, 0, 12), colour, 0.35) +
            solid(oval(63, 0, 7), colour),
    },
    jar: {
        moves: "slash",
        tip: 40,
        inner: 14,
        // Held by the neck, with the stopper behind the grip and the belly ahead, so the jar
        // swings like a short weapon.
        draw: (colour = "#b5553a") =>
            solid("M-2 -6L6 -6C10 -18 34 -20 38 -2C38 16 12 18 6 6L-2 6Z", colour) +
            solid("M-8 -5H-1V5H-8Z", "#e8433c", "under", 1.6) +
            solid("M14 -8L30 -8L30 8L14 8Z", "#f5e3b4", "flat", 1.4) +
            stroke("M22 -5V5M17 0H27M18 -4l8 8", "#3a2230", 1.8),
    },
    claw: {
        moves: "slash",
        tip: 26,
        inner: 6,
        trail: "#ff8a7a",
        // Three equal blades 7 apart, each with its point bent 3 towards +y. There is no handle,
        // so they seem to grow from the hand.
        draw: (colour = "#efe3c2") =>
            [-7, 0, 7].map(y => solid(path`M2 ${y - 2.6}Q14 ${y - 4} 22 ${y + 3}Q12 ${y + 2} 2 ${y + 2.6}Z`, colour, "flat", 1.5)).join(""),
    },
    fork: {
        moves: "thrust",
        tip: 88,
        inner: 60,
        hold: 28,
        // The trim isn't needed, but its place must be kept because sway is the third argument.
        // The tassel comes last here and covers the root of the prongs.
        draw: (colour = "#c8ccd8", _trim, sway) =>
            shaft(-44, 62, "#5a3c4a", 2.6) +
            solid("M62 -3L66 -14L88 -13L74 -9L72 -3L94 0L72 3L74 9L88 13L66 14L62 3Z", colour, "under") +
            tassel(60, "#7d46b4", sway),
    },
    flag: {
        moves: "cast",
        tip: 80,
        inner: 50,
        stance: { handX: -33, handY: -13, aim: -99, offX: 26, offY: -12 },
        // The stance holds the pole almost upright at -99 degrees, so +x points up and the cloth
        // on the -y side streams behind the figure. Sway is therefore added, not subtracted: it
        // lifts the far corners by twice its value, while the edge along the pole and the emblem
        // stay fixed.
        draw: (colour = "#e0c030", trim, sway) =>
            shaft(-36, 100, WOOD, 2.5) +
            solid(
                path`M54 -3L97 -3C${99 + sway} -18 ${91 + sway} -28 ${95 + sway * 2} -46L74 -38L${52 + sway * 2} -44C54 -28 50 -18 54 -3Z`,
                colour,
                "side",
            ) +
            patch("M66 -20L75 -30L84 -20L75 -10Z", "#ffe9a8") +
            patch("M71 -20L75 -25L79 -20L75 -15Z", "#8a2a2a") +
            solid("M100 -5L113 0L100 5Z", trim, "metal", 1.6),
    },

    pickaxe: {
        moves: "slash",
        tip: 50,
        inner: 26,
        // Both arms curve back towards the grip and form one shape through the socket, which is
        // painted over the middle.
        draw: (colour = "#9aa0ae", trim) =>
            shaft(-14, 48, WOOD, 3) +
            solid("M34 -4C30 -16 24 -24 12 -30C26 -30 40 -22 45 -8L46 8C44 22 34 30 20 32C28 24 32 16 34 4Z", colour, "under") +
            stroke("M20 -28C32 -24 40 -16 42 -4", "#fff", 2) +
            solid("M32 -5H48V5H32Z", trim, "metal"),
    },
    crossbow: {
        moves: "aim",
        tip: 40,
        inner: 30,
        hold: 22,
        // The string is drawn first, so the stock covers the place where it is held back. It is
        // always drawn taut, as no pull reaches this function.
        draw: (colour = "#8a5a3a", trim) =>
            stroke("M22 -17L2 -2L22 14", "#fff6dd", 1.8) +
            solid("M-16 -3L42 -3L46 0L42 3L2 4L-4 10L-10 9L-8 4L-16 5Z", colour, "under") +
            solid("M20 -20C32 -19 41 -10 42 -1C41 8 32 16 20 17L18 13C28 11 33 6 33 -1C33 -8 28 -14 18 -16Z", "#5a3c34", "side") +
            solid("M30 -5H42V5H30Z", trim, "metal", 1.5) +
            solid("M40 -2.6L54 0L40 2.6Z", STEEL, "under", 1.5),
    },
    blowpipe: {
        moves: "puff",
        tip: 50,
        inner: 40,
        hold: 20,
        // The bands take their line colour from the tube, so they suit any colour given.
        draw: (colour = "#c8a25a", trim) =>
            solid("M-8 -3.4L52 -4L54 0L52 4L-8 3.4Z", colour, "under") +
            stroke("M8 -3.5V3.5M24 -3.5V3.5M40 -3.8V3.8", lineOf(colour), 1.8) +
            solid("M-2 -4.6H4V4.6H-2Z", trim, "metal", 1.5) +
            solid("M46 4L42 16L48 13L52 17L51 4Z", "#8ad85a", "flat", 1.5),
    },
    phone: {
        moves: "cast",
        tip: 26,
        inner: 10,
        trail: "#8fe8ff",
        // The colour is that of the screen; the case stays dark. A different colour in the look
        // doesn't change the trail.
        draw: (colour = "#8fe8ff") =>
            solid("M-4 -9C-4 -11 -2 -12 0 -12H26C29 -12 30 -11 30 -9V9C30 11 29 12 26 12H0C-2 12 -4 11 -4 9Z", "#39344a", "side") +
            patch("M1 -8.5H24V8.5H1Z", colour) +
            patch("M4 -8.5H12L5 8.5H1V-2Z", "#fff", 0.6) +
            patch(oval(27, 0, 1.6), "#fff"),
    },
    bun: {
        moves: "slash",
        tip: 30,
        inner: 10,
        // The buns are 11 apart but 14.8 wide, so each overlaps the one before it, and all cover
        // the tray's upper edge.
        draw: (colour = "#fff6e4") =>
            solid("M-6 4L-4 12H34L36 4Z", "#c88a4a", "under") +
            [4, 15, 26]
                .map(x => solid(oval(x, -1, 7.4, 6.8), colour, "ball", 1.6) + stroke(`M${x - 3} -5q3 3 6 0`, "#c8a890", 1.4))
                .join(""),
    },
};

/** A bow held at the origin, its string drawn to the other hand. */
export function bow(colour: string, pull: number, stringX: number, stringY: number): string {
    // Pull bends the limbs: from 0 to 1 their ends go from x -12 to -19 and from 38 to 34.5 away
    // from the middle.
    const bent = pull * 7;
    const [x, y] = [-12 - bent, 38 - bent * 0.5];
    // Below a slight pull the string is straight between the ends, wherever the other hand is. The
    // string point must be in the bow's own units, so the caller divides by its scale of 1.3.
    const [sx, sy] = pull > 0.05 ? [stringX, stringY] : [x, 0];
    return (
        stroke(path`M${x} ${-y}L${sx} ${sy}L${x} ${y}`, "#fff6dd", 1.7) +
        solid(
            path`M${x - 3} ${-y - 3}C${x + 6} ${-y + 2} ${7 - bent * 0.3} -26 6 -8L6 8C${7 - bent * 0.3} 26 ${x + 6} ${y - 2} ${x - 3} ${y + 3}L${x + 1} ${y - 4}C${-1 - bent * 0.4} 22 -1 14 0 7L0 -7C-1 -14 ${-1 - bent * 0.4} -22 ${x + 1} ${-y + 4}Z`,
            colour,
            "side",
        ) +
        solid("M-1.5 -8H7V8H-1.5Z", "#e9c05a", "metal", 1.5)
    );
}

/**
 * Starts at the hand on the string and points along +x. The dark stroke under the light one leaves
 * an outline of 1.2 on either side. The caller adds 4 to the distance between the hands, so for 50
 * the head runs from 52 to 65, just past the bow.
 */
export const arrow = (length: number): string =>
    stroke(path`M0 0H${length}`, INK, 4.4) +
    stroke(path`M0 0H${length}`, "#e8c890", 2) +
    solid(path`M${length - 2} -4.4L${length + 11} 0L${length - 2} 4.4Z`, STEEL, "under", 1.5) +
    solid("M-3 0L-8 -5L3 -5L8 0L3 5L-8 5Z", "#e8433c", "flat", 1.4);
