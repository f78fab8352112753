/*
 * Makes the raw material of effects, such as smoke, fire, crystals, lightning, blade trails, water
 * and wind, as functions that turn a time from 0 to 1 into SVG text. Where chance plays a part,
 * the outer call draws all its numbers from the seed once and the returned function just moves the
 * result, so the frames of a clip agree. Shapes are stacked from the dark ink and deep colours up
 * to the light or core of the tone. The order of the random calls belongs to the look: changing it
 * gives other pictures from the same seed.
 */
import { curve, ribbon } from "../../figures/draw/ribbon";
import { group, path, place } from "../../figures/draw/svg";
import { gradient, numbers } from "../../svg";
import { type Art, at, type Ease, mix, out, over, type Point, polygon, smooth, strewn, swell, together, veil } from "../effect";
import { cel, fill, oval } from "./flashes";
import type { Tone } from "./tones";

const TAU = Math.PI * 2;

/** Balls of smoke that swell, drift and vanish; one contour runs round them all. */
export const smoke = (
    count: number,
    size: number,
    { ink, deep, body, light }: Tone,
    { seed = 11, rise = 0.25, flat = 0.6, ball = 0.2 } = {},
): Art => {
    // The balls are laid out once for all frames. Each has its own slot on the circle and its own
    // end between 0.7 and 1 of the life, so the cloud thins out bit by bit.
    const random = numbers(seed);
    const balls = Array.from({ length: count }, (_, i) => ({
        angle: (i / count) * TAU + random() * 0.9,
        far: 0.45 + random() * 0.55,
        r: size * ball * (0.65 + random() * 0.55),
        end: 0.7 + random() * 0.3,
        up: random(),
    }));
    return time => {
        const now = balls.flatMap(({ angle, far, r, end, up }) => {
            // A ball measures time against its own end: with end 0.8 it is at half its life at 0.4
            // and gone from 0.8 on. The check for 1 keeps swell from being asked about a time
            // after the ball's end.
            const part = time / end;
            const radius = part >= 1 ? 0 : r * swell(part, 0.22, 0.34);
            // A ball starts at 30% of its distance and eases out to the full one. Large balls get
            // a shorter reach, which holds the cloud near the wanted size.
            const reach = (size / 2 - r * 0.5) * far * (0.3 + 0.7 * out(time));
            return radius < 0.8
                ? []
                : [[Math.cos(angle) * reach, Math.sin(angle) * reach * flat - size * rise * up * out(time) - r * 0.4, radius]];
        });
        // All balls of a layer share one path and each layer covers the one before. That is why
        // the ink, 2.4 larger, shows as one contour round the cloud and not round each ball. The
        // lighter layers are smaller and shifted up and left by a share of each radius: a ball of
        // 10 gets a light spot of 4.8, moved by 2.2 and 3.4.
        const layer = (colour: string, dx: number, dy: number, part: number, more = 0): string =>
            now.length
                ? flood(now.map(([x, y, r]) => oval(r * part + more, r * part + more, x + r * dx, y + r * dy)).join(""), colour)
                : "";
        return layer(ink, 0, 0, 1, 2.4) + layer(deep, 0, 0, 1) + layer(body, -0.08, -0.14, 0.88) + layer(light, -0.22, -0.34, 0.48);
    };
};

/** Overlapping shapes of one colour. */
const flood = (d: string, colour: string): string => `<path d="${d}" fill="${colour}"/>`;

/**
 * One tongue stands on y 0 around x, with its tip at height h and moved sideways by sway. The foot
 * bulges a little below 0, so that it looks round.
 */
const tongue = (w: number, h: number, sway: number, x = 0): string =>
    path`M${x - w / 2} 0C${x - w * 0.74} ${-h * 0.34} ${x - w * 0.14 + sway * 0.3} ${-h * 0.5} ${x + sway} ${-h}C${x + w * 0.16 + sway * 0.5} ${-h * 0.66} ${x + w * 0.74} ${-h * 0.4} ${x + w / 2} 0Q${x} ${w * 0.22} ${x - w / 2} 0Z`;

interface Flame {
    /**
     * The share of life it takes to appear. With 0 it has full size throughout, and go has no
     * effect.
     */
    come?: number;
    go?: number;
    /** How often it flickers in its life; a whole number for loops, where it neither appears nor disappears. */
    flickers?: number;
    /**
     * Shifts the beat by 0.37 of a flicker for each step, so that fires side by side do not move
     * as one.
     */
    seed?: number;
}

/** Three tongues of fire, or whatever burns in these colours. */
export const flame =
    (w: number, h: number, { ink, deep, body, light, core }: Tone, { come = 0.2, go = 0.65, flickers = 3, seed = 0 }: Flame = {}): Art =>
    time => {
        const size = come ? swell(time, come, go) : 1;
        if (size < 0.06) return "";
        // A sine over the whole life. When flickers is a whole number it has the same value at
        // time 0 and 1, which closes a loop.
        const beat = (shift: number): number => Math.sin((time * flickers + shift + seed * 0.37) * TAU);
        // The middle tongue stays between 0.84 and 1 of the height, and the side ones are lower
        // and lean outwards. All layers use the same beats, so the smaller inner fire follows the
        // outer one. As the three form one path, the stroke painted under the fill shows just
        // round their outside.
        const tongues = (part: number): string =>
            tongue(w * 0.56 * part, h * size * (0.92 + 0.08 * beat(0)) * part, w * 0.14 * beat(0.2), 0) +
            tongue(w * 0.42 * part, h * size * (0.52 + 0.12 * beat(0.4)) * part, w * (-0.16 + 0.1 * beat(0.5)), -w * 0.27) +
            tongue(w * 0.42 * part, h * size * (0.58 + 0.12 * beat(0.75)) * part, w * (0.16 + 0.1 * beat(0.85)), w * 0.27);
        return (
            `<path d="${tongues(1)}" fill="${deep}" stroke="${ink}" stroke-width="4.6" stroke-linejoin="round" paint-order="stroke"/>` +
            flood(tongues(0.84), body) +
            flood(tongue(w * 0.44, h * size * 0.62, w * 0.08 * beat(0.2)), light) +
            flood(tongue(w * 0.24, h * size * 0.34, 0), core)
        );
    };

interface Spike {
    /**
     * How far the tip lies to the right of the foot; negative leans left.
     */
    lean?: number;
    come?: number;
    go?: number;
    /** Facets for crystals, none for thorns. */
    cut?: boolean;
}

/** Shoots out of the ground: a crystal, a rock, a thorn. */
export const spike = (
    w: number,
    h: number,
    { ink, deep, body, light }: Tone,
    { lean = 0, come = 0.16, go = 0.78, cut = true }: Spike = {},
): Art => {
    const tip: Point = [lean, -h];
    const [left, right]: Point[] = [
        [-w * 0.5, -h * 0.08],
        [w * 0.5, -h * 0.1],
    ];
    const shoulder: Point = [lean * 0.6 - w * 0.34, -h * 0.58];
    const outline = polygon([left, shoulder, tip, [lean * 0.5 + w * 0.4, -h * 0.5], right, [0, h * 0.03]]);
    // The shaded side reuses the tip and the right-hand corners of the outline. Change them in
    // both places, or the shade leaves the edge.
    const dark = polygon([[w * 0.08, h * 0.02], [lean * 0.7 + w * 0.06, -h * 0.5], tip, [lean * 0.5 + w * 0.4, -h * 0.5], right]);
    const bright = polygon([
        [-w * 0.36, -h * 0.12],
        [shoulder[0] + w * 0.08, shoulder[1]],
        [tip[0] - 1, tip[1] + h * 0.1],
        [lean * 0.6 - w * 0.12, -h * 0.5],
        [-w * 0.2, -h * 0.06],
    ]);
    return time => {
        // Growth ends at come and sinking starts at go. With come at 0 or go at 1 that phase is
        // skipped, so neither division meets a zero. Height follows size fully but width just in
        // part: at size 0.5 the spike is half as high and 0.8 as wide, so it seems to push through
        // the ground.
        const size = time < come ? over(Math.max(0.02, time / come)) : time > go ? 1 - smooth((time - go) / (1 - go)) : 1;
        return size < 0.05
            ? ""
            : group(
                  place(0, 0, 0, 0.6 + 0.4 * size, size),
                  cel(outline, body, ink, 2.4) + fill(dark, deep) + (cut ? fill(bright, light) : ""),
              );
    };
};

/** A cluster: a tall one with smaller ones leaning away from it. */
export const spikes = (w: number, h: number, tone: Tone, style: Spike = {}): Art =>
    together(
        at(-w * 0.2, -h * 0.05, spike(w * 0.32, h * 0.72, tone, { ...style, lean: -w * 0.2 })),
        at(w * 0.22, -h * 0.06, spike(w * 0.32, h * 0.64, tone, { ...style, lean: w * 0.24 })),
        spike(w * 0.42, h, tone, { ...style, lean: w * 0.05 }),
        at(-w * 0.34, h * 0.06, spike(w * 0.22, h * 0.36, tone, { ...style, lean: -w * 0.16 })),
        at(w * 0.36, h * 0.05, spike(w * 0.22, h * 0.4, tone, { ...style, lean: w * 0.14 })),
    );

/** Lightning down to the origin; it jumps twice before it dies. */
export const bolt = (height: number, { ink, body, core }: Tone, { seed = 1, width = 1, lean = 0 } = {}): Art => {
    // Three forms of the same bolt are prepared, one for each jump. Seeds 1 and 2 use 7 to 9 and
    // 14 to 16, so bolts with different whole seeds share no random row.
    const shapes = [0, 1, 2].map(change => {
        const random = numbers(seed * 7 + change);
        // One bend for about 42 of height, but at least four: a height of 300 gives 7. The twigs
        // start from points of the main line, at indexes 2 and 3 in that case.
        const steps = Math.max(4, Math.round(height / 42));
        const main = Array.from({ length: steps + 1 }, (_, i): Point => {
            const part = i / steps;
            const side = (i % 2 ? 1 : -1) * (0.35 + random() * 0.65);
            // The sides take turns, which makes the zigzag. The last point has no sideways shift
            // and no lean left, so the bolt strikes the origin exactly; lean moves the upper end.
            return [lean * (1 - part) + (i === steps ? 0 : side * 17 * width), -height * (1 - part)];
        });
        const branch = (from: number, side: number): Point[] => {
            const [x, y] = main[from];
            return [
                [x, y],
                [x + side * 22 * width, y + 16],
                [x + side * 24 * width, y + 30],
                [x + side * 42 * width, y + 46],
            ];
        };
        return [main, branch(Math.floor(steps * 0.3), 1), branch(Math.floor(steps * 0.55), -1)].map(
            line => `M${line.map(([x, y]) => path`${x} ${y}`).join("L")}`,
        );
    });
    return time => {
        // Up to 0.7 the power sinks from 1 to 0.65 and springs back, about every 0.3 of the life;
        // after that it runs down to 0 at the end.
        const power = time < 0.7 ? 1 - 0.35 * ((time * 3.3) % 1) : (1 - time) * 2.4;
        // The form changes at about 0.29 and 0.59. The minimum keeps the index at 2 near the end,
        // where time * 3.4 passes 3.
        const [main, ...branches] = shapes[Math.min(2, Math.floor(time * 3.4))];
        const stroke = (d: string, colour: string, w: number): string =>
            `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${Math.max(0.5, Math.round(w * power * width * 10) / 10)}" stroke-linejoin="miter" stroke-linecap="round"/>`;
        const twigs = branches.join("");
        // Both inks come before both bodies, so no dark line cuts the twigs off from the main
        // bolt.
        return stroke(twigs, ink, 7) + stroke(main, ink, 15) + stroke(twigs, body, 3.6) + stroke(main, body, 10) + stroke(main, core, 4.6);
    };
};

interface Slash {
    /**
     * Scales the height of the arc: 1 is a circle, and less lays it down towards the ground.
     */
    flat?: number;
    /**
     * The thickness as a share of size.
     */
    width?: number;
    /** The part of its life in which the edge runs. */
    quick?: number;
}

/** The light that a blade leaves, from one angle to another; 0 points ahead, 90 down. */
export const slash =
    (size: number, from: number, to: number, { ink, deep, body, core }: Tone, { flat = 1, width = 0.17, quick = 0.5 }: Slash = {}): Art =>
    time => {
        // The head arrives at the last angle when time reaches quick. The tail waits at the first
        // angle until 0.3 and catches up at the end, so the trail first grows and then closes
        // behind the edge.
        const head = mix(from, to, out(Math.min(1, time / quick)));
        const tail = mix(from, to, smooth(Math.max(0, (time - 0.3) / 0.7)));
        // Head and tail meet at the start and at the end of the life. Under 4 degrees there is no
        // arc worth drawing, whichever way the blade runs.
        if (Math.abs(head - tail) < 4) return "";
        const r = (size / 2) * (0.9 + 0.1 * time);
        const spine = Array.from({ length: 15 }, (_, i): Point => {
            const angle = (mix(tail, head, i / 14) * Math.PI) / 180;
            return [Math.cos(angle) * r, Math.sin(angle) * r * flat];
        });
        const thick = size * width * 0.5 * (1 - 0.6 * time);
        // The power 1.7 moves the thickest place to about two thirds of the way to the head, so
        // the trail thins out behind. Inside this function `at` is the part along the arc and
        // hides the import of that name.
        const shape = (part: number): string => ribbon(spine, at => 0.3 + thick * part * Math.sin(Math.PI * at ** 1.7));
        return cel(shape(1), deep, ink, 2.2) + fill(shape(0.78), body) + fill(shape(0.42), core);
    };

/** A straight cut, thickest in its middle. */
export const cut =
    (length: number, turn: number, { ink, body, core }: Tone, width = 0.09): Art =>
    time => {
        // The front end crosses in the first third of the life. The back end sets off at 0.375 and
        // reaches the front at 1, so the cut opens and closes in one direction.
        const [from, to] = [smooth(Math.max(0, time * 1.6 - 0.6)), out(Math.min(1, time * 3))];
        const [x1, x2] = [(from - 0.5) * length, (to - 0.5) * length];
        const w = length * width * 0.5 * (1 - 0.5 * time);
        const middle = (x1 + x2) / 2;
        // A quadratic curve goes just halfway to its control point, hence the 2: the lens is w
        // thick on each side of its middle.
        const lens = (part: number): string => path`M${x1} 0Q${middle} ${-w * 2 * part} ${x2} 0Q${middle} ${w * 2 * part} ${x1} 0Z`;
        return x2 - x1 < 3 ? "" : group(`rotate(${turn})`, cel(lens(1), body, ink, 2) + fill(lens(0.5), core));
    };

/** Pieces thrown up that fall back to the ground. */
export const thrown = (count: number, w: number, h: number, seed: number, piece: (index: number) => Art): Art => {
    const random = numbers(seed);
    // The pieces are made once, each with its own landing place, height and spin of up to 450
    // degrees either way.
    const all = Array.from({ length: count }, (_, i) => ({
        art: piece(i),
        x: (random() - 0.5) * w,
        h: h * (0.45 + 0.55 * random()),
        y: (random() - 0.3) * w * 0.16,
        spin: (random() - 0.5) * 900,
    }));
    // The height follows 4 * time * (1 - time), which is 0 at both ends and 1 in the middle: a
    // piece with top 100 is 75 up at time 0.25. From 0.8 on it also shrinks, so it is almost gone
    // when it lands.
    return time =>
        time > 0.97
            ? ""
            : all
                  .map(({ art, x, h: top, y, spin }) =>
                      group(
                          place(x * out(time), y - top * 4 * time * (1 - time), Math.round(spin * time), time > 0.8 ? (1 - time) * 5 : 1),
                          art(time),
                      ),
                  )
                  .join("");
};

/**
 * A stone around the origin with a dark facet below and a light one above. It is drawn once and
 * does not move by itself, so it can be handed to something like `thrown` that moves it.
 */
export const rock = (size: number, { ink, deep, body, light }: Tone): Art => {
    const s = size / 2;
    const shape = cel(
        polygon([
            [-s, s * 0.3],
            [-s * 0.6, -s * 0.7],
            [s * 0.2, -s],
            [s, -s * 0.2],
            [s * 0.6, s * 0.8],
            [-s * 0.4, s * 0.9],
        ]),
        body,
        ink,
        2,
    );
    const drawn =
        shape +
        fill(
            polygon([
                [s * 0.1, s * 0.1],
                [s, -s * 0.2],
                [s * 0.6, s * 0.8],
                [-s * 0.4, s * 0.9],
            ]),
            deep,
        ) +
        fill(
            polygon([
                [-s * 0.6, -s * 0.6],
                [s * 0.1, -s * 0.85],
                [-s * 0.1, -s * 0.3],
            ]),
            light,
        );
    return () => drawn;
};

/** Small things that drift through the air: each turns and sways on its way. */
export const drifting = (
    count: number,
    w: number,
    h: number,
    seed: number,
    thing: Art,
    { rise = 30, sway = 10, share = 0.6, turn = 60 } = {},
): Art => {
    const random = numbers(seed);
    // Each thing has its own slot across the width, which avoids clumps. Steps of 0.618 spread the
    // starts unevenly, and the factor 1 - share makes the last one finish in time: with share 0.6
    // no start is later than 0.4.
    const all = Array.from({ length: count }, (_, i) => ({
        x: ((i + random()) / count - 0.5) * w,
        y: -h * random(),
        start: ((i * 0.618) % 1) * (1 - share),
        phase: random(),
        size: 0.75 + random() * 0.5,
    }));
    return time =>
        all
            .map(({ x, y, start, phase, size }) => {
                // From here the thing lives in its own time from 0 to 1, which is also what it is
                // drawn with. Outside that range it is absent.
                const part = (time - start) / share;
                if (part < 0 || part >= 1) return "";
                const now = swell(part, 0.2, 0.7) * size;
                return now < 0.08
                    ? ""
                    : group(
                          place(x + Math.sin((part + phase) * TAU) * sway, y - rise * part, Math.round((phase - 0.5 + part) * turn), now),
                          thing(part),
                      );
            })
            .join("");
};

/** The same for loops: things that leave at the top appear again at the bottom. */
export const rising = (count: number, w: number, h: number, seed: number, thing: Art, { sway = 4, turn = 0 } = {}): Art => {
    const random = numbers(seed);
    const all = Array.from({ length: count }, (_, i) => ({
        x: ((i + 0.2 + random() * 0.6) / count - 0.5) * w,
        phase: (i * 0.618 + random() * 0.1) % 1,
        size: 0.8 + random() * 0.4,
    }));
    return time =>
        all
            .map(({ x, phase, size }) => {
                // The time wraps round, so each thing is at the same height at time 0 and 1.
                const part = (time + phase) % 1;
                // The size is 0 at both ends of the way, which hides the jump from top to bottom.
                // For the same reason the thing itself need not loop.
                const now = Math.min(1, part * 5, (1 - part) * 4) * size;
                return now < 0.1 ? "" : group(place(x + Math.sin(part * TAU) * sway, -h * part, turn * (part - 0.5), now), thing(part));
            })
            .join("");
};

/** Water thrown up all round. */
export const splash = (w: number, h: number, tone: Tone): Art => {
    const { ink, deep, body, light, core } = tone;
    return time => {
        // The water starts at about 0.37 of its height, is highest near 0.45 of the life and has
        // nearly fallen at the end.
        const up = Math.sin(Math.PI * Math.min(1, time * 0.85 + 0.12));
        // The sign of side picks the direction and its size the reach. Thin narrows the leaf but
        // leaves its tip in place, so the lighter layers lie along the middle of the dark one.
        const leaf = (side: number, part: number, thin = 1): string => {
            const [x, y] = [side * w * 0.5 * (0.5 + 0.5 * out(time)), -h * up * part];
            const foot = w * 0.13 * thin;
            return path`M${side * w * 0.16 - foot} 0C${side * w * 0.2 - foot} ${y * 0.5} ${x * 0.8 - foot * 0.5} ${y * 0.9} ${x} ${y}C${x * 0.9 + foot} ${y * 0.6} ${side * w * 0.2 + foot} ${y * 0.3} ${side * w * 0.16 + foot} 0Z`;
        };
        const leaves = (thin: number): string =>
            [leaf(-1, 0.7, thin), leaf(1, 0.72, thin), leaf(-0.45, 0.95, thin), leaf(0.5, 1, thin), leaf(0.05, 0.82, thin)].join("");
        const foam = oval(w * 0.34 * (0.6 + 0.4 * out(time)), w * 0.12 * (1 - time * 0.6));
        return veil(
            Math.min(1, (1 - time) * 4),
            `<path d="${leaves(1)}${foam}" fill="${deep}" stroke="${ink}" stroke-width="4.4" stroke-linejoin="round" paint-order="stroke"/>` +
                flood(leaves(0.66), body) +
                flood(leaves(0.26), light) +
                flood(oval(w * 0.22 * (1 - time * 0.5), w * 0.06 * (1 - time)), core),
        );
    };
};

/** A whirl of wind standing on its tip; it turns a whole number of times in its life. */
export const whirl = (
    w: number,
    h: number,
    { ink, deep, body, light, core }: Tone,
    { turns = 2, come = 0.2, go = 0.75, bands = 8 } = {},
): Art => {
    return time => {
        const size = come ? swell(time, come, go) : 1;
        if (size < 0.08) return "";
        // Bands are stacked from the tip at the ground to the wide top, where the radius is five
        // times larger. There must be at least two, because the part is divided by bands - 1. Each
        // is 0.17 of a turn ahead of the one below, which makes the column look twisted.
        const all = Array.from({ length: bands }, (_, i) => {
            const part = i / (bands - 1);
            const phase = (time * turns + i * 0.17) * TAU;
            const r = (w / 2) * (0.2 + 0.8 * part ** 1.3) * size;
            return { x: Math.sin(phase) * w * 0.05, y: -h * size * part, r, ry: r * 0.3 + 3, phase };
        });
        const whole = all.map(({ x, y, r, ry }) => oval(r, ry, x, y)).join("");
        const arcs = (thick: number, shift: number): string =>
            all
                .map(({ x, y, r, ry, phase }) => {
                    const spine = Array.from({ length: 7 }, (_, k): Point => {
                        // The arc starts between 0.25 and 0.75 radians and spans 2.2, so it ends
                        // below 2.95. That is less than half a turn, which keeps the streaks on
                        // the front of the whirl.
                        const a = 0.25 + ((phase * 0.5 + shift) % 0.5) + (k / 6) * 2.2;
                        return [x + Math.cos(a) * r * 0.86, y + Math.sin(a) * ry * 0.86];
                    });
                    return ribbon(spine, p => 0.3 + thick * (0.5 + r / w) * Math.sin(Math.PI * p));
                })
                .join("");
        return veil(
            0.94,
            `<path d="${whole}" fill="${deep}" stroke="${ink}" stroke-width="4" paint-order="stroke"/>${flood(all.map(({ x, y, r, ry }) => oval(r * 0.9, ry * 0.72, x, y + ry * 0.12)).join(""), body)}${flood(arcs(h * 0.035, 0), light)}${flood(arcs(h * 0.016, 0.3), core)}`,
        );
    };
};

/**
 * Each number holds three bars as bits, the lowest bit for the outermost bar; a set bit is an
 * unbroken bar. So 3 has two whole bars outside and a broken one inside. The order is their order
 * round the circle, clockwise from the top.
 */
const TRIGRAMS = [7, 3, 5, 1, 0, 4, 2, 6];

/** A magic circle on the ground with the eight trigrams; `middle` is drawn in its centre. */
export const seal = (size: number, { ink, body, light }: Tone, { turn = 30, come = 0.25, go = 0.75, middle = "" } = {}): Art => {
    const r = size / 2;
    const bars = TRIGRAMS.map((bits, i) => {
        const lines = [0, 1, 2].map(row => {
            const y = -r * (0.86 - row * 0.075);
            const half = r * 0.12;
            return bits & (1 << row) ? path`M${-half} ${y}H${half}` : path`M${-half} ${y}H${-half * 0.25}M${half * 0.25} ${y}H${half}`;
        });
        return `<path d="${lines.join("")}" transform="rotate(${i * 45})" fill="none" stroke="${light}" stroke-width="${Math.max(2, r * 0.045)}"/>`;
    }).join("");
    const circle = (radius: number, colour: string, width: number): string =>
        `<circle r="${Math.round(radius)}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
    const square = (turned: number): string =>
        `<path d="${path`M${-r * 0.38} ${-r * 0.38}H${r * 0.38}V${r * 0.38}H${-r * 0.38}Z`}" transform="rotate(${turned})" fill="none" stroke="${body}" stroke-width="2.6"/>`;
    // The drawing is made once, seen from straight above. A given middle takes the place of the
    // two crossed squares.
    const drawn =
        `<circle r="${r}" fill="${gradient([`${light}/.55`, `${body}/.16@.6`, `${body}/.6`], "round")}"/>` +
        circle(r - 2, ink, 8) +
        circle(r - 2, body, 4.4) +
        circle(r * 0.6, ink, 5) +
        circle(r * 0.6, light, 2.4) +
        bars +
        (middle || square(0) + square(45));
    return time => {
        const now = come ? swell(time, come, go) : 1;
        // The rotation stands last and so acts first: the circle turns in its own plane and is
        // then pressed to half its height. The other way round, the flat ellipse itself would
        // tilt.
        return now < 0.05
            ? ""
            : veil(now, group(`${place(0, 0, 0, 0.5 + 0.5 * now, 0.25 + 0.25 * now)} rotate(${Math.round(turn * time)})`, drawn));
    };
};

/** Cracks that run through the ground, lit from below. */
export const cracks = (size: number, { ink, body, core }: Tone, { seed = 4, arms = 7, go = 0.7 } = {}): Art => {
    const random = numbers(seed);
    // The random part of an angle is at most 0.6 of a slot, so the arms keep their order and never
    // cross at random. Bending to either side in turn makes each crack jagged, and the halved y
    // lays it on the ground.
    const lines = Array.from({ length: arms }, (_, i): Point[] => {
        const angle = ((i + random() * 0.6) / arms) * TAU;
        const far = (size / 2) * (0.7 + random() * 0.3);
        return [0, 0.3, 0.55, 0.8, 1].map((part, k): Point => {
            const bend = angle + (k % 2 ? 0.24 : -0.18) * (k ? 1 : 0);
            return [Math.cos(bend) * far * part, Math.sin(bend) * far * part * 0.5];
        });
    });
    return time => {
        // The cracks have run to their full length by about 0.29 of the life. They keep their
        // width until go and then close, and each narrows towards its outer end.
        const reach = out(Math.min(1, time * 3.5));
        const width = size * 0.05 * (time > go ? 1 - (time - go) / (1 - go) : 1);
        const shapes = (part: number): string =>
            lines
                .map(line =>
                    ribbon(
                        line.map(([x, y]): Point => [x * reach, y * reach]),
                        p => 0.2 + width * part * 0.5 * (1 - p),
                    ),
                )
                .join("");
        return width < 0.4
            ? ""
            : `<path d="${shapes(1)}" fill="${ink}" stroke="${ink}" stroke-width="3" stroke-linejoin="round"/>${flood(shapes(0.8), body)}${flood(shapes(0.35), core)}`;
    };
};

/** Streaks of air on the way to the right. */
export const gusts = (count: number, w: number, h: number, { ink, body, core }: Tone, { seed = 2, thick = 5 } = {}): Art => {
    const random = numbers(seed);
    const all = Array.from({ length: count }, (_, i) => ({
        y: ((i + 0.5) / count - 0.5) * h,
        length: w * (0.35 + random() * 0.3),
        phase: (i * 0.618) % 1,
        bend: (random() - 0.5) * h * 0.3,
    }));
    return time => {
        const shape = (part: number): string =>
            all
                .map(({ y, length, phase, bend }) => {
                    const run = (time + phase) % 1;
                    // A streak travels just w minus its own length, so it stays inside the width:
                    // with w 200 and length 80 its back end goes from -100 to 20 and its front
                    // from -20 to 100.
                    const x = -w / 2 + (w - length) * run;
                    const spine = [0, 0.25, 0.5, 0.75, 1].map((p): Point => [x + length * p, y + Math.sin(p * 3) * bend]);
                    // The sine of run makes a streak hair-thin at both ends of its way, where it
                    // jumps back to the left. As the time wraps too, the gusts can loop.
                    return ribbon(spine, p => 0.2 + thick * 0.5 * part * Math.sin(Math.PI * run) * Math.sin(Math.PI * p ** 1.6));
                })
                .join("");
        return `<path d="${shape(1)}" fill="${body}" stroke="${ink}" stroke-width="2.4" paint-order="stroke"/>${flood(shape(0.4), core)}`;
    };
};

/** A long flexible body along a moving path, for vines, chains of light and ribbons. */
export const snaking = (
    path: (part: number, time: number) => Point,
    { ink, deep, body, light }: Tone,
    width: Ease,
    { points = 16 } = {},
): Art => {
    return time => {
        // The path is asked for each point afresh at the given time; here the name means the
        // argument and not the imported function. At least two points are needed, since the part
        // is divided by points - 1. Shade and light reuse this spine, shifted down and up by a
        // share of the local width, so they follow every bend and taper with the body.
        const spine = Array.from({ length: points }, (_, i) => path(i / (points - 1), time));
        return (
            cel(ribbon(spine, width), body, ink, 2.4) +
            fill(
                ribbon(
                    spine.map(([x, y], i): Point => [x, y + width(i / (points - 1)) * 0.42]),
                    p => width(p) * 0.5,
                ),
                deep,
            ) +
            `<path d="M${curve(spine.map(([x, y], i): Point => [x, y - width(i / (points - 1)) * 0.4]))}" fill="none" stroke="${light}" stroke-width="2"/>`
        );
    };
};

/** Fires on an ellipse, or spread over it. */
export const fires = (count: number, w: number, h: number, height: number, tone: Tone, { seed = 3, share = 0.6 } = {}): Art =>
    strewn(count, w, h, seed, share, i => flame(height * 0.72, height * (0.8 + ((i * 0.37) % 0.4)), tone, { seed: i }));
