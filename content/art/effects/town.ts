/*
 * Supplies the home town's scenery as SVG strings: looping clips, still bits and particles with
 * their settings. The clips' drawings are functions of time that come back to their first picture
 * when time reaches 1, so a loop closes without a jump. Bits and particle pictures take no time; a
 * particle's motion is described by its settings instead. Everything here belongs to the group
 * "home".
 */
import type { ParticleSettings } from "../../../src/engine/Particles";
import { group, path, place } from "../figures/draw/svg";
import { inked, letters } from "../letters";
import { circle, ellipse, gradient, line } from "../svg";
import { flame } from "./draw/elements";
import { FIRE } from "./draw/tones";
import { type Art, type Effects, effect, held, loop } from "./effect";

const INK = "#32170d";
/**
 * Time multiplied by this runs through one full period of a sine, which is what makes times 0 and
 * 1 look alike.
 */
const TURN = Math.PI * 2;

/** A banner in the wind, from the foot of its pole. */
function banner(letter: string, high: number, cloth: string[]): Art {
    // Up is negative: a pole of 58 ends at -58, and the cloth begins 5 below that, at -53.
    const top = 5 - high;
    return time => {
        // The swing grows from 0 at the pole to 3.6 at the free end, so the cloth stays fastened.
        // One whole wave fits on the 40 units and travels away from the pole; at time 0, x = 10
        // gives 0.9.
        const wave = (x: number): number => (x / 40) * 3.6 * Math.sin((x / 40 - time) * TURN);
        const steps = [0, 4, 8, 12, 16, 20, 24, 28, 32, 36, 40];
        const upper = steps.map(x => path`${x + 2} ${top + wave(x)}`);
        // Reversed so that the outline runs back to the pole from the free end; in the upper
        // edge's order it would cross itself. Both edges share the wave, which keeps the cloth 26
        // high.
        const lower = steps.map(x => path`${x + 2} ${top + 26 + wave(x)}`).reverse();
        // The letter leans with the cloth under its middle, measured between 13 and 27 and turned
        // into degrees. At time 0 the difference is about -3.2 over 14, so roughly -13 degrees.
        const slope = (Math.atan2(wave(27) - wave(13), 14) * 180) / Math.PI;
        // The cloth is drawn 2 to the right of its wave, so folds at 12 and 29 ask for wave(10)
        // and wave(27), and the letter at 20 for wave(18). The point at 36 cuts a notch between
        // corners at 42.
        return (
            line(path`M0 0V${-high}`, INK, 6) +
            line(path`M0 -1V${-high}`, "#b07a3e", 3) +
            circle(0, -high - 2, 4, gradient(["#fff0a0", "#d8901e"]), { stroke: INK, "stroke-width": 1.6 }) +
            `<path d="M${upper.join("L")}L${path`36 ${top + 13 + wave(36)}`}L${lower.join("L")}Z" fill="${gradient(cloth, "fall")}" stroke="${INK}" stroke-width="2.2" stroke-linejoin="round"/>` +
            line(path`M12 ${top + 3 + wave(10)}V${top + 23 + wave(10)}M29 ${top + 3 + wave(27)}V${top + 23 + wave(27)}`, "#fff", 2.6, {
                opacity: 0.2,
            }) +
            group(place(20, top + 13 + wave(18), slope), inked(letters(letter, 0, 6, { size: 18 }), ["#fffdf0", "#ffe6a8"], INK, 2.6))
        );
    };
}

/** A white crane on its way to the right. */
const crane: Art = time => {
    const beat = Math.cos(time * TURN);
    // The tip's height follows the beat: -18 at time 0 and 16 at half time. The lean moves the tip
    // sideways, so the far wing shows beside the near one.
    const wing = (lean: number, shade: string): string =>
        `<path d="${path`M-6 0Q${-12 + lean} ${-13 * beat} ${-17 + lean} ${-17 * beat - 1}Q${-2 + lean} ${-15 * beat} 6 -1Z`}" fill="${shade}" stroke="${INK}" stroke-width="1.3" stroke-linejoin="round"/>`;
    // Order gives depth: the shaded wing lies behind the body, the white one in front.
    return (
        line("M-9 1L-19 4", INK, 1.6) +
        wing(4, "#d8e4ea") +
        `<path d="M-11 1Q-4 -4 5 -2Q12 -6 20 -5L16 -3Q10 -1 6 2Q-3 5 -11 1Z" fill="#ffffff" stroke="${INK}" stroke-width="1.3" stroke-linejoin="round"/>` +
        circle(15, -5, 1.5, "#e8402a") +
        wing(0, "#ffffff")
    );
};

/** Light on the river: short lines that run with the water. */
const glint: Art = time =>
    [0, 0.34, 0.67]
        .map((start, i) => {
            const part = (time + start) % 1;
            // Length and opacity both fall to nothing at the ends of the path, which hides the
            // jump from x = 14 back to -14. The three starts spread these moments over the loop.
            const reach = 9 * Math.sin(part * Math.PI);
            const x = -14 + 28 * part;
            return line(path`M${x - reach} ${i * 5 - 5}H${x + reach}`, "#ffffff", 2, { opacity: Math.sin(part * Math.PI) * 0.85 });
        })
        .join("");

/**
 * The same arms are drawn twice, half a turn apart, so the picture repeats after 180 degrees. The
 * radius of 34.4 just fits the 70 units of TOWN_SWIRL.
 */
const swirl = (): string =>
    circle(0, 0, 34.4, gradient(["#ffffff", "#9af0ff@.3", "#4a8af0@.65", "#3a2a9a"], "round")) +
    [0, 180]
        .map(turn =>
            group(
                place(0, 0, turn),
                line("M-25 0A25 25 0 0 1 16 -19M-16 0A16 16 0 0 1 9 -13M-7 0A7 7 0 0 1 4 -6", "#fff", 2.8, { opacity: 0.75 }) +
                    circle(27, 6, 1.8, "#fff"),
            ),
        )
        .join("");

/**
 * Five overlapping discs with rims that fade out merge into one uneven cloud. They reach at most
 * 17 from the centre on either axis, within the half size of 20.
 */
const puff = (): string =>
    [
        [0, 2, 15],
        [-8, 4, 9],
        [8, 5, 9],
        [-2, -7, 9],
        [6, -5, 8],
    ]
        .map(([x, y, r]) => circle(x, y, r, gradient(["#ffffff", "#ffffff/.8@.6", "#ffffff/0"], "round")))
        .join("");

/** Animations in the home town, apart from its people. */
export const TOWN_CLIPS: Effects = {
    SEQ_TOWN: effect("home", {
        banner0: held(3, loop(30, banner("酒", 58, ["#ffe27a", "#e8a01e@.5", "#a8620a"]))),
        banner1: held(3, loop(30, banner("军", 84, ["#ff8a5a", "#d8301c@.5", "#98160e"]))),
        banner2: held(3, loop(30, banner("盟", 76, ["#8ac0ff", "#2f6fd0@.5", "#1a3f8a"]))),
        fire: loop(20, flame(20, 28, FIRE, { come: 0, flickers: 2 })),
        crane: loop(20, crane),
        glint: held(3, loop(60, glint)),
    }),
};

export const TOWN_BITS = {
    /** Turns in the gate that leads home. */
    TOWN_SWIRL: { groups: ["home"], w: 70, h: 70, draw: swirl },
    TOWN_SHADE: {
        groups: ["home"],
        w: 44,
        h: 14,
        draw: () => ellipse(0, 0, 21, 6, gradient(["#0c1408/.4", "#0c1408/.28@.6", "#0c1408/0"], "round")),
    },
};

/**
 * The spreads only group settings on a line; no key occurs twice, so their order is free. The
 * limits leave room: a rate of 1.8 times a life of 6 is about 11 against 16, and 1.5 times 14 is
 * 21 against 26.
 */
export const TOWN_PARTICLES: Record<string, { groups: string[]; w: number; h: number; draw: () => string; settings: ParticleSettings }> = {
    PARTICLE_TOWN_SMOKE: {
        ...{ groups: ["home"], w: 40, h: 40, draw: puff },
        settings: {
            ...{ rate: 1.8, most: 16, life: [4, 6], area: { x: -2, y: -2, w: 4, h: 3 }, direction: [-98, -80], speed: [11, 16] },
            ...{ gravity: { x: 2.2, y: 0 }, sway: { far: 3, time: 3 }, turn: [-12, 12], size: [0.28, 0.4], shrink: 3 },
            ...{ alpha: [0, 0.62, 0.5, 0.3, 0], colours: ["#ffffff", "#f2ece8", "#e4dcd8"], ahead: 6 },
        },
    },
    PARTICLE_TOWN_PETAL: {
        ...{ groups: ["home"], w: 16, h: 14 },
        draw: () =>
            `<path d="M-7 1Q-5 -6 2 -6Q7 -5 7 -1L5 0L7 2Q4 6 -2 5Q-6 4 -7 1Z" fill="${gradient(["#ffe0ea", "#ff9ab8"], "fall")}" stroke="#b8486e" stroke-width=".9"/>`,
        settings: {
            ...{ rate: 1.5, most: 26, life: [10, 14], area: { x: -160, y: 60, w: 1300, h: 200 }, direction: [18, 42], speed: [16, 30] },
            ...{ sway: { far: 16, time: 3.6 }, turn: [-80, 80], size: [0.45, 0.85], alpha: [0, 1, 1, 1, 0], ahead: 12 },
        },
    },
};
