/*
 * Draws a cart, a catapult and a chest as SVG strings, each a function of look, action and time
 * with no state kept between calls. Parts that turn are drawn around their own origin and then
 * placed, so the pivot is wherever that origin lands. The cart and the catapult share the wheels
 * and their rolling angle; the chest moves by its own sine beat. Motion is computed so that a clip
 * ends in the pose it began with.
 */
import { lineOf } from "../draw/colour";
import { group, INK, oval, patch, path, place, solid, stroke } from "../draw/svg";
import { GOLD } from "../people/look";
import { flag } from "./flag";
import type { Drawing } from "./thing";

const PLANK = "#b5743f";
const SACK = "#e9d3a4";
const IRON = "#8a8f9e";

/**
 * The hub sits one radius above y 0, so the rim touches the ground whatever the radius.
 */
const wheel = (x: number, radius: number, turn: number): string => {
    // A bar right through the hub, so four of them make eight spokes and the wheel looks the same
    // after every 45 degrees. The turn over one loop has to be a multiple of that.
    const spoke = solid(`M${4 - radius} -2H${radius - 4}V2H${4 - radius}Z`, PLANK, "flat", 1.5);
    return group(
        place(x, -radius, turn),
        solid(oval(0, 0, radius), "#8a5232") +
            patch(oval(0, 0, radius - 5), "#4b2d2c") +
            [0, 45, 90, 135].map(angle => group(`rotate(${angle})`, spoke)).join("") +
            solid(oval(0, 0, 5.5), GOLD),
    );
};

/** Half a turn in a loop brings the spokes back. */
const rolled = (action: string, time: number): number => (action === "move" ? time * 180 : 0);

export const cart: Drawing = ({ main }, action, time) => {
    const turn = rolled(action, time);
    // Two bumps up and down per loop, back at 0 when it ends. Only the load takes it; the wheels
    // stay on the ground.
    const jolt = action === "move" ? Math.sin(time * Math.PI * 4) * 1.5 : 0;
    const load =
        solid("M-56 -54H52L46 -24H-50Z", PLANK, "side") +
        stroke("M-54 -44H50M-52 -34H48M-24 -54L-22 -24M14 -54L14 -24", lineOf(PLANK), 1.8) +
        solid("M44 -36L92 -28L92 -22L44 -28Z", PLANK, "under") +
        solid("M-48 -56C-52 -78 -36 -86 -24 -76C-18 -96 8 -96 12 -76C26 -84 42 -76 40 -56Z", SACK) +
        stroke("M-24 -76C-22 -68 -24 -62 -28 -57M12 -76C10 -68 12 -62 16 -57M-12 -88q6 4 12 0", lineOf(SACK), 2) +
        solid("M-26 -78L-18 -84L-14 -76L-22 -70ZM-2 -92L6 -92L5 -85L-1 -85Z", main, "under") +
        solid("M-58 -58H54V-51H-58Z", GOLD, "metal") +
        flag(-46, -56, main, jolt * 2 + Math.sin(time * Math.PI * 2) * 2);
    return wheel(28, 19, turn) + group(place(0, jolt), load) + wheel(-28, 21, turn);
};

export const catapult: Drawing = ({ main }, action, time) => {
    const turn = rolled(action, time);
    // The arm turns about the axle at (8, -84). A positive angle lifts the spoon on the left and
    // lowers the iron weight on the right.
    const swing = action === "attack" ? thrown(time) : 0;
    // The stone leaves the spoon once the arm passes 60 degrees, at a time of about 0.58. The same
    // test puts it back at about 0.77, when the arm has sunk below 60 again.
    const stone = swing < 60 ? solid(oval(-72, -41, 13), "#9aa0ae") + stroke("M-78 -46q5 -5 9 -2", "#dfe3ea", 2.4) : "";
    const arm =
        solid("M-66 -22L-64 -30L32 2L28 12Z", "#c98a4c", "under") +
        solid("M-84 -38C-86 -22 -66 -12 -56 -22L-60 -34Z", "#7a4630") +
        stone +
        solid("M18 -4H42V20H18Z", IRON, "side") +
        stroke("M20 4H40M20 12H40", lineOf(IRON), 1.8);
    return (
        wheel(36, 17, turn) +
        solid("M-62 -40H62V-26H-62Z", PLANK, "under") +
        solid("M-16 -38L4 -100L14 -100L34 -38H22L9 -82L-4 -38Z", "#a0602f", "side") +
        group(place(8, -84, swing), arm) +
        solid(oval(8, -84, 6), GOLD) +
        solid("M-62 -42H62V-36H-62Z", main, "under") +
        wheel(-36, 19, turn)
    );
};

/** Degrees of the arm: pulled down, thrown up, slowly back. */
function thrown(time: number): number {
    // The three pieces meet at -12 and at 100, so the arm never jumps. The square makes the throw
    // gather speed: halfway through it, at 0.53, the angle is only 16. At time 1 the arm is back
    // at 0, its resting angle.
    if (time < 0.45) return -12 * (time / 0.45);
    if (time < 0.61) return -12 + 112 * ((time - 0.45) / 0.16) ** 2;
    return 100 - 100 * ((time - 0.61) / 0.39);
}

/** A treasure chest with teeth, on the run. */
export const chest: Drawing = ({ main, trim = GOLD }, action, time) => {
    const beat = Math.sin(time * Math.PI * 2);
    // In an attack the gap starts at 8, widens to 34 at about 0.44 and is back at 8 from 0.62 on.
    // Squaring the time makes the jaw open slowly and snap shut faster. Otherwise it breathes
    // between 3 and 13.
    const open = action === "attack" ? 26 * Math.sin(Math.min(1, time / 0.62) ** 2 * Math.PI) + 8 : 8 + 5 * beat;
    // The absolute value turns one beat into two hops per loop. The feet are painted outside the
    // hopping group and lift by themselves.
    const hop = action === "move" || action === "win" ? Math.abs(beat) * 12 : 0;
    const foot = (x: number, shift: number): string => {
        // The feet are called with shifts of 0 and half a circle, so one is in the air while the
        // other stands.
        const lift = action === "move" ? Math.max(0, Math.sin(time * Math.PI * 2 + shift)) * 9 : 0;
        return solid(path`M${x - 9} ${-lift}C${x - 10} ${-10 - lift} ${x + 12} ${-12 - lift} ${x + 15} ${-lift}Z`, "#6b4a3a", "side");
    };
    // Drawn with its lower edge near y 0, so that it can be raised by the gap and tilted about its
    // left end as a hinge. At a gap of 34 it tilts by 17 degrees.
    const lid =
        solid("M-46 0C-48 -24 -34 -36 0 -36C36 -36 50 -24 48 0Z", main, "side") +
        stroke("M-26 -1C-27 -20 -22 -32 -16 -34M26 -1C27 -20 22 -32 16 -34", lineOf(main), 2) +
        solid("M-48 -7H50V2H-48Z", trim, "metal") +
        patch("M-38 2l7 11l7 -11ZM-18 2l7 12l7 -12ZM2 2l7 12l7 -12ZM22 2l7 11l7 -11Z", "#fff6e0") +
        solid("M-8 -13H10V6H-8Z", trim, "metal") +
        patch(oval(1, -4, 3), INK);
    return (
        foot(-26, 0) +
        foot(16, Math.PI) +
        group(
            place(0, -hop),
            solid("M-46 -48H48L44 -8H-42Z", main, "side") +
                patch(path`M-42 -50L-40 ${-56 - open}H42L44 -50L36 -40H-34Z`, "#4a1a26") +
                solid(
                    path`M-8 -44C2 ${-52 - open * 0.5} 24 ${-50 - open * 0.4} 32 -38C36 -26 26 -22 22 -30C16 -38 2 -36 -8 -44Z`,
                    "#f07a8a",
                    "soft",
                ) +
                [-26, -10, 22].map((x, i) => solid(oval(x, -47 - (i % 2) * 3, 6.4, 5), GOLD, "ball", 1.4)).join("") +
                solid("M-48 -48H50V-40H-48Z", trim, "metal") +
                patch("M-34 -48l6 -9l6 9ZM-12 -48l6 -9l6 9ZM34 -48l-6 -9l-6 9Z", "#fff6e0") +
                stroke("M-24 -40L-23 -9M26 -40L25 -9", lineOf(main), 2) +
                patch(oval(-10, -25, 6, 7), "#fff3a0") +
                patch(oval(14, -25, 6, 7), "#fff3a0") +
                patch(oval(-8, -24, 2.6, 4), INK) +
                patch(oval(16, -24, 2.6, 4), INK) +
                stroke("M-19 -35L-3 -31M22 -35L7 -31", INK, 3.4) +
                group(path`translate(0 ${-52 - open}) rotate(${-open * 0.5} -46 0)`, lid),
        )
    );
};
