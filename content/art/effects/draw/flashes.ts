/*
 * Builds SVG markup for effects of light round the origin. Small helpers give path data or one
 * painted path; the larger functions take a size and a tone and return an Art, which turns a time
 * from 0 to 1 into markup. Glow, rays, sparks, beam and drawnIn settle their gradients or random
 * choices in the outer call, so all frames of one Art share them, while burst calls star again in
 * each frame with the same seed. Rings and erased centres are two outlines in one path under the
 * even-odd rule.
 */
import { beams } from "../../beams";
import { group, path, place } from "../../figures/draw/svg";
import { gradient, numbers } from "../../svg";
import { type Art, out, type Point, swell, veil } from "../effect";
import type { Tone } from "./tones";

/** A filled shape with an outline around it. */
export const cel = (d: string, fill: string, ink: string, width = 2.6): string =>
    `<path d="${d}" fill="${fill}" stroke="${ink}" stroke-width="${width * 2}" stroke-linejoin="round" paint-order="stroke" fill-rule="evenodd"/>`;

/**
 * The even-odd rule turns a second outline inside the first into a hole; ring and burst count on
 * it.
 */
export const fill = (d: string, colour: string): string => `<path d="${d}" fill="${colour}" fill-rule="evenodd"/>`;

/**
 * Two half arcs, since an SVG arc that ends where it starts draws nothing.
 */
export const oval = (rx: number, ry = rx, x = 0, y = 0): string =>
    path`M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/** Curved spikes round the origin. */
export function star(spikes: number, reach: number, seed: number, waist = 0.42): string {
    const random = numbers(seed);
    const tips = Array.from({ length: spikes }, (_, i): Point => {
        // A tip strays forward by at most half a slot, so the tips keep their order round the
        // circle: with 11 spikes a slot is about 33 degrees and the shift stays under 17.
        const angle = ((i + random() * 0.5) / spikes) * Math.PI * 2;
        // Even tips are long, 0.84 to 1 of reach; odd ones are short, 0.6 to 0.76.
        const far = reach * (i % 2 ? 0.6 + 0.16 * random() : 0.84 + 0.16 * random());
        return [Math.cos(angle) * far, Math.sin(angle) * far];
    });
    // The control point is the middle between two tips, pulled towards the origin by waist, so a
    // smaller waist cuts deeper notches. The modulo leads the last curve back to the first tip.
    const bends = tips.map(([x, y], i) => {
        const [nextX, nextY] = tips[(i + 1) % spikes];
        return path`Q${(x + nextX) * 0.5 * waist} ${(y + nextY) * 0.5 * waist} ${nextX} ${nextY}`;
    });
    return path`M${tips[0][0]} ${tips[0][1]}${bends.join("")}Z`;
}

interface Burst {
    spikes?: number;
    seed?: number;
    flat?: number;
}

/** A cartoon explosion: a star that appears at once and is then erased from its centre. */
export const burst =
    (size: number, { ink, deep, body, light, core }: Tone, { spikes = 11, seed = 3, flat = 1 }: Burst = {}): Art =>
    time => {
        const reach = (size / 2) * (0.35 + 0.65 * out(Math.min(1, time * 2.6)));
        // Stays 0 until 0.36 and reaches 1 at time 1, fastest at first: at 0.68 it is already
        // about 0.62.
        const hole = time < 0.36 ? 0 : ((time - 0.36) / 0.64) ** 0.7;
        const layer = (part: number, colour: string, edge = 0): string => {
            // With a hole larger than the layer, the even-odd rule would paint the hole's own rim,
            // so the layer is dropped. The core, at 0.4, goes first, at about time 0.53.
            if (hole >= part) return "";
            const d = star(spikes, reach * part, seed) + (hole ? star(spikes, reach * hole, seed + 1, 0.6) : "");
            return edge ? cel(d, colour, ink, edge) : fill(d, colour);
        };
        const shapes = layer(1, deep, 2.8) + layer(0.86, body) + layer(0.64, light) + layer(0.4, core);
        return flat === 1 ? shapes : group(place(0, 0, 0, 1, flat), shapes);
    };

/** A shock wave over the ground. */
export const ring =
    (size: number, { ink, body, core }: Tone, { width = 0.15, flat = 0.5 } = {}): Art =>
    time => {
        const reach = (size / 2) * (0.25 + 0.75 * out(time));
        // The cap of 0.8 of reach keeps the inner radius above zero while the ring is small; the
        // added 0.6 leaves a thin line at the end.
        const thick = Math.min(reach * 0.8, size * width * (1 - time) ** 1.1 + 0.6);
        const band = (outer: number, inner: number): string => oval(outer, outer * flat) + oval(inner, inner * flat);
        return veil(
            Math.min(1, (1 - time) * 3),
            cel(band(reach, reach - thick), body, ink, 1.8) + fill(band(reach - thick * 0.2, reach - thick * 0.55), core),
        );
    };

/** Soft light without an outline. */
export const glow = (size: number, { body, light, core }: Tone, { flat = 1, alpha = 0.85, come = 0.2, go = 0.5 } = {}): Art => {
    const paint = gradient([`${core}/.95`, `${light}/.7@.3`, `${body}/.35@.62`, `${body}/0`], "round");
    return time => {
        const now = swell(time, come, go);
        const reach = (size / 2) * (0.6 + 0.4 * now);
        return veil(now * alpha, `<path d="${oval(reach, reach * flat)}" fill="${paint}"/>`);
    };
};

/** Long and short beams of light, turning slowly round the origin. `layers` make their edges soft, for pictures shown much larger. */
export const rays = (count: number, size: number, { light, core }: Tone, { turn = 24, flat = 1, layers = 1 } = {}): Art => {
    const paint = gradient([`${core}/.9`, `${light}/.55@.4`, `${light}/0`], "round");
    const angles = Array.from({ length: count }, (_, i) => (i / count) * Math.PI * 2);
    // In radians: 8 rays stand 45 degrees apart and get about 9.4 here.
    const half = Math.PI / count / 2.4;
    const lit = [0, 1]
        .map(odd =>
            beams(
                angles.filter((_, i) => i % 2 === odd),
                (size / 2) * (odd ? 0.7 : 1),
                half,
                paint,
                layers,
            ),
        )
        .join("");
    return time => {
        const now = swell(time, 0.2, 0.55);
        // The rotation is written last and so acts first: the beams turn, then the turned picture
        // is squashed, and its flattened outline stays level.
        return veil(now, group(`${place(0, 0, 0, now, now * flat)} rotate(${Math.round(time * turn)})`, lit));
    };
};

/** Splinters of light that fly off. */
export const sparks = (
    count: number,
    size: number,
    { ink, light, core }: Tone,
    { seed = 5, flat = 1, width = 0.05, from = 0.16 } = {},
): Art => {
    const random = numbers(seed);
    const all = Array.from({ length: count }, (_, i) => ({
        angle: ((i + random() * 0.8) / count) * 360,
        far: 0.62 + random() * 0.38,
        length: 0.7 + random() * 0.6,
    }));
    return time => {
        const tail = (1 - time) ** 0.8;
        const pieces = all.map(({ angle, far, length }, i) => {
            const head = (size / 2) * far * (from + (1 - from) * out(time));
            const long = size * 0.17 * length * tail;
            const w = size * width * 0.5 * tail;
            // A kite along the x axis, widest at 0.4 of its length behind the tip; the group then
            // turns it to its angle.
            const d = path`M${head} 0L${head - long * 0.4} ${w}L${head - long} 0L${head - long * 0.4} ${-w}Z`;
            return group(`scale(1 ${flat}) rotate(${Math.round(angle)})`, cel(d, i % 2 ? core : light, ink, 1.5));
        });
        // The outline keeps its width while the splinter shrinks, so dots of ink would remain at
        // the end.
        return time > 0.96 ? "" : pieces.join("");
    };
};

/** One four-pointed twinkle. */
export const twinkle =
    (size: number, { light, core }: Tone): Art =>
    time => {
        // The 0.05 lets the first frame show a small star; the cap at 1 stops the sine from going
        // negative after time 0.95.
        const r = (size / 2) * Math.sin(Math.PI * Math.min(1, time + 0.05));
        const w = r * 0.2;
        const d = path`M0 ${-r}Q${w * 0.6} ${-w * 0.6} ${r} 0Q${w * 0.6} ${w * 0.6} 0 ${r}Q${-w * 0.6} ${w * 0.6} ${-r} 0Q${-w * 0.6} ${-w * 0.6} 0 ${-r}Z`;
        return r < 0.8 ? "" : fill(oval(r * 0.42), light) + fill(d, core);
    };

/** A column of light from the sky. */
export const beam = (width: number, height: number, { deep, body, light, core }: Tone, { come = 0.2, go = 0.6 } = {}): Art => {
    const paints = [
        gradient([`${deep}/0`, `${deep}/.45@.5`, `${deep}/.6`]),
        gradient([`${body}/0`, `${light}/.8@.45`, light]),
        gradient([`${core}/0`, `${core}/.9@.35`, core]),
    ];
    return time => {
        const now = swell(time, come, go) * (1 + 0.07 * Math.sin(time * 40));
        return paints
            .map((paint, i) => {
                const w = (width / 2) * now * [1, 0.7, 0.34][i];
                // Strips narrower than one unit in all are left out. The arc at the foot bulges
                // downwards, which gives the column a round base.
                return w < 0.5
                    ? ""
                    : `<path d="${path`M${-w} ${-height}L${w} ${-height}L${w} 0A${w} ${w * 0.42} 0 0 1 ${-w} 0Z`}" fill="${paint}"/>`;
            })
            .join("");
    };
};

/** Light is drawn into one point, faster and faster. */
export const drawnIn = (count: number, size: number, { ink, body, core }: Tone, seed = 7): Art => {
    const random = numbers(seed);
    const all = Array.from({ length: count }, (_, i) => ({
        turn: Math.round(((i + random() * 0.8) / count) * 360),
        start: random() * 0.4,
        far: 0.7 + random() * 0.3,
    }));
    return time =>
        all
            .map(({ turn, start, far }, i) => {
                // Each streak lives for 0.6 after a start of at most 0.4, so the last one ends by
                // time 1.
                const part = (time - start) / 0.6;
                if (part <= 0 || part >= 1) return "";
                // The square makes the streak gather speed: halfway through its life it still has
                // 0.75 of its distance to go.
                const head = (size / 2) * far * (1 - part ** 2);
                const long = size * 0.2 * Math.sin(Math.PI * part) + 4;
                const w = 2 + size * 0.012;
                return group(
                    `rotate(${turn})`,
                    cel(
                        path`M${head} 0L${head + long * 0.3} ${w}L${head + long} 0L${head + long * 0.3} ${-w}Z`,
                        i % 2 ? core : body,
                        ink,
                        1.6,
                    ),
                );
            })
            .join("");
};
