/*
 * Draws the moving pictures of the title and the prologue as lists of SVG frames. The drawing
 * functions make a few distinct pictures, `still` gives each its pixel size and origin, and `held`
 * repeats them to fill thirty frames a second. LIVE keeps the drawing behind `clips`, so that
 * reading a density or a length draws nothing. The lengths are written by hand and have to match
 * the number of frames that the functions return.
 */
import type { Still } from "../atlas";
import { stills } from "../figures/atlas";
import { ALL_SKINS } from "../figures/facts";
import { inked, letters } from "../letters";
import { INK } from "../palette";
import { circle, gradient, group, line, numbers, path, rect, svg } from "../svg";

/** Pixels for a stage unit. */
export const DENSITY = 1.5;

/** A frame of this size, whose origin lies at x and y. */
function still(w: number, h: number, x: number, y: number, draw: string, density = DENSITY): Still {
    // The first width and height are those of the root; its viewBox stays, so the drawing grows
    // with them. A flag of 80 by 112 becomes 120 by 168 pixels, with `left` -24 and `top` -162.
    const scaled = svg(w, h, draw).replace(/width="[\d.]+" height="[\d.]+"/, `width="${w * density}" height="${h * density}"`);
    return { svg: scaled, left: -x * density, top: -y * density };
}

/** Repeats each frame for as many thirtieths of a second. */
const held = (pictures: Still[], hold: number): Still[] => pictures.flatMap(one => Array<Still>(hold).fill(one));

/**
 * A full turn in radians; phases below are counted in turns, so adding 1 changes nothing.
 */
const turn = Math.PI * 2;

/** A war flag in the wind; the origin is the foot of its pole. */
function flag(letter: string, colours: string[]): Still[] {
    const picture = (_: unknown, i: number): Still => {
        // `x` is the distance from the pole. The swing grows from 0 there, where the cloth is
        // tied, to 4.2 at 48. Over ten pictures i / 10 makes one whole turn, so the last leads
        // into the first; another number of pictures needs another divisor.
        const wave = (x: number): number => (x / 48) * 4.2 * Math.sin((x / 44 - i / 10) * turn);
        const steps = Array.from({ length: 13 }, (_, step) => step * 4);
        const upper = steps.map(x => `${18 + x} ${(14 + wave(x)).toFixed(1)}`);
        // Reversed, as the outline runs out along the upper edge and back along the lower one.
        // Beyond 36 the edge rises, by 12 * 0.2 = 2.4 at the free end.
        const lower = steps.map(x => `${18 + x} ${(48 + wave(x) - (x > 36 ? (x - 36) * 0.2 : 0)).toFixed(1)}`).reverse();
        // The point at 54 lies 12 short of the free end at 66 and cuts the notch between the two
        // tails.
        const cloth = `M${upper.join("L")}L${54} ${(31 + wave(40)).toFixed(1)}L${lower.join("L")}Z`;
        const folds = [14, 30].map(x => `M${18 + x} ${15 + wave(x)}V${46 + wave(x)}`).join("");
        // The tilt of the cloth near its middle, in degrees, so that the letter leans with the
        // wave.
        const slope = Math.atan((wave(28) - wave(14)) / 14) * (180 / Math.PI);
        return still(
            80,
            112,
            16,
            108,
            rect(13, 8, 6, 100, 2.5, gradient(["#e0a868", "#8a5026"], "right"), { stroke: INK, "stroke-width": 2 }) +
                path(cloth, gradient(colours, "fall"), { stroke: INK, "stroke-width": 2.4, "stroke-linejoin": "round" }) +
                line(folds, "#fff", 3.4, { opacity: 0.16 }) +
                group(
                    inked(letters(letter, 0, 7.5, { size: 22 }), ["#fffdf0", "#ffe6a8"], "#3a0d08", 3.4),
                    `translate(${36} ${(31 + wave(20)).toFixed(1)}) rotate(${slope.toFixed(1)})`,
                ) +
                circle(16, 7, 5, gradient(["#fff3b8", "#d9902a"]), { stroke: INK, "stroke-width": 2 }),
        );
    };
    // Ten pictures for 3 frames each make the 30 in `lengths`.
    return held(Array.from({ length: 10 }, picture), 3);
}

/** A beacon's fire; the origin is its foot. */
function fire(): Still[] {
    // One layer of the fire, from its foot at 0 0 upwards, so heights are negative. `wide` is half
    // the width; `shift` moves the phase, so that the layers don't sway in step.
    const flame = (i: number, wide: number, high: number, colours: string[], shift: number, ink = false): string => {
        const sway = (n: number): number => Math.sin((i / 10 + n + shift) * turn);
        // The tip moves by at most 8 percent: for a height of 52 it stays between 47.8 and 56.2.
        const [l, r, top] = [-wide, wide, -high * (1 + 0.08 * sway(0.3))];
        const d =
            `M0 0C${l * 1.1} 0 ${l * 1.25} ${-high * 0.3} ${l * 0.9 + 2 * sway(0)} ${-high * 0.52}` +
            `Q${l * 0.5 + 2 * sway(0.2)} ${-high * 0.36} ${l * 0.42} ${-high * 0.6}Q${l * 0.3 + 3 * sway(0.4)} ${-high * 0.86} ${4 * sway(0.5)} ${top}` +
            `Q${r * 0.75 + 2 * sway(0.6)} ${-high * 0.74} ${r * 0.5} ${-high * 0.5}Q${r * 0.76} ${-high * 0.52} ${r * 0.86 + 2 * sway(0.8)} ${-high * (0.66 + 0.05 * sway(0.1))}` +
            `C${r * 1.3} ${-high * 0.3} ${r * 1.1} 0 0 0Z`;
        return path(d, gradient(colours), ink ? { stroke: INK, "stroke-width": 2.4, "stroke-linejoin": "round" } : {});
    };
    // The glow comes first, then the layers from the largest to the smallest, each covering the
    // last. Just the outermost has an ink line. The translation to 60 90 has to equal the origin
    // given to `still`.
    const picture = (_: unknown, i: number): Still =>
        still(
            120,
            110,
            60,
            90,
            circle(60, 62, 46, gradient(["#ffd24a/.5", "#ff8a1e/.16@.5", "#ff8a1e/0"], "round")) +
                group(
                    flame(i, 18, 52, ["#ff8a2a", "#f04a1a", "#d8301a"], 0, true) +
                        flame(i, 12, 36, ["#ffd24a", "#ff9a1e"], 0.35) +
                        flame(i, 6.5, 20, ["#fffbe0", "#ffe06a"], 0.7),
                    "translate(60 90)",
                ),
        );
    return held(Array.from({ length: 10 }, picture), 2);
}

/** A hero before the gate, by the id of his skin. */
const hero = (id: number, size: number): Still[] => {
    // The id must exist in ALL_SKINS, otherwise this throws when the clips are drawn.
    const { look } = ALL_SKINS.find(skin => skin.id === id)!;
    return stills({ look, action: "stand", size }, DENSITY);
};

/** What the old television shows when it is hit by something from elsewhere: snow and lightning over the whole screen. */
function sparks(): Still[] {
    const [w, h] = [828, 392];
    const picture = (_: unknown, i: number): Still => {
        // Each picture has its own fixed seed. Snow, bolts and the glow draw from it in turn, so
        // one more call changes everything after it.
        const random = numbers(90 + i);
        const snow = Array.from({ length: 260 }, () =>
            rect(random() * w, random() * h, 6 + random() * 26, 3, 0, random() > 0.4 ? "#dff4ff" : "#20384a", {
                opacity: 0.16 + random() * 0.3,
            }),
        );
        const bolt = (x: number, y: number, toX: number, toY: number): string => {
            // Nine points on a straight way. `n % 8` is 0 at the first and the last, which keeps
            // both ends in place; those between are shifted by up to 35 across and 24.5 down, or
            // the reverse.
            const points = Array.from({ length: 9 }, (_, n) => {
                const part = n / 8;
                const off = n % 8 ? (random() - 0.5) * 70 : 0;
                return `${(x + (toX - x) * part + off).toFixed(0)} ${(y + (toY - y) * part + off * 0.7).toFixed(0)}`;
            });
            const d = `M${points.join("L")}`;
            // The same way three times, from a wide faint stroke to a thin white one, which looks
            // like a glow.
            return line(d, "#5ad2ff", 15, { opacity: 0.3 }) + line(d, "#a8ecff", 7, { opacity: 0.8 }) + line(d, "#ffffff", 3);
        };
        // From the middle of the screen to a random point on its upper or lower edge.
        const bolts = [0, 1, 2].map(() => bolt(w / 2, h / 2, random() * w, random() > 0.5 ? h : 0));
        return still(
            w,
            h,
            0,
            0,
            rect(0, 0, w, h, 34, gradient(["#bfeaff/.75", "#3a7aa8/.62@.45", "#0c2438/.72"], "round")) +
                snow.join("") +
                bolts.join("") +
                circle(w / 2, h / 2, 90 + random() * 40, gradient(["#ffffff", "#dff6ff/.8@.3", "#8ae0ff/0"], "round")),
            0.75,
        );
    };
    return held(Array.from({ length: 6 }, picture), 2);
}

interface Live {
    /**
     * Has to be the density with which the clips' stills were drawn, as `make` hands it on with
     * them: 0.75 for the sparks, DENSITY for the others.
     */
    density: number;
    clips: () => Record<string, Still[]>;
    /** Length of each clip in thirtieths of a second, for tests, which need no pictures. */
    lengths: Record<string, number>;
}

/**
 * The order gives the clips their names, flag0 to flag3; a further flag also needs an entry in
 * `lengths`.
 */
const FLAGS: Record<string, string[]> = {
    蜀: ["#ff8a5a", "#d8301c@.5", "#98160e"],
    汉: ["#ff9a6a", "#e0401c@.5", "#a8200e"],
    魏: ["#8ac0ff", "#2f6fd0@.5", "#1a3f8a"],
    吴: ["#ffe27a", "#e8a01e@.5", "#a8620a"],
};

/** Animations of the title and the prologue by resource key. */
export const LIVE: Record<string, Live> = {
    SEQ_TITLE: {
        density: DENSITY,
        clips: () => ({
            fire: fire(),
            ...Object.fromEntries(Object.entries(FLAGS).map(([letter, colours], i) => [`flag${i}`, flag(letter, colours)])),
            hero0: hero(607, 0.8),
            hero1: hero(601, 0.92),
            hero2: hero(605, 0.86),
            hero3: hero(510, 0.8),
        }),
        lengths: { fire: 20, flag0: 30, flag1: 30, flag2: 30, flag3: 30, hero0: 32, hero1: 32, hero2: 32, hero3: 32 },
    },
    SEQ_PROLOGUE_TV: { density: 0.75, clips: () => ({ sparks: sparks() }), lengths: { sparks: 12 } },
};
