/*
 * Builds the grounds and backdrops of a scene as strings of SVG: sky, peaks, hills, grass, bare
 * earth, streets, water, floors and walls. Later strings lie over earlier ones, so the order
 * within a sum is the order of painting. Where chance decides, numbers(seed) gives one running
 * sequence of draws, and an added or moved draw shifts those that follow it. Flat colour is broken
 * up by wash, and outlines are softened by flowing. Filters and clip shapes go through define,
 * whose result is handed on as an attribute.
 */
import { circle, define, ellipse, gradient, group, line, numbers, path, rect } from "../../svg";
import type { Mood } from "./moods";
import { CONTOUR, d, down, edged, put, times } from "./pen";
import { tuft } from "./plants";

type Point = [x: number, y: number];

/** A curve through the middles between the points, as a brush draws it. */
function flowing(points: Point[], closed = false): string {
    // The given points pull the curve and are not places it goes through. With (0,0), (10,0) and
    // (10,10) an open curve starts at 0 0, bends towards 10 0, reaches 10 5 and ends with a
    // straight piece to 10 10.
    const middle = ([ax, ay]: Point, [bx, by]: Point): Point => [(ax + bx) / 2, (ay + by) / 2];
    // A closed curve repeats its first two points, so that the last bend ends in the middle
    // between them, just where the path started, and Z adds no kink. It needs two points or more.
    const all = closed ? [...points, points[0], points[1]] : points;
    const start = closed ? middle(all[0], all[1]) : all[0];
    const body = all.slice(1, -1).map((point, i) => {
        const [x, y] = middle(point, all[i + 2]);
        return d`Q${point[0]} ${point[1]} ${x} ${y}`;
    });
    const [endX, endY] = all[all.length - 1];
    return d`M${start[0]} ${start[1]}${body.join("")}${closed ? "Z" : d`L${endX} ${endY}`}`;
}

/** Soft patches of a colour, as a wet brush leaves them. */
export function wash(
    area: { x?: number; y: number; w: number; h: number },
    colour: string,
    size: Point,
    seed: number,
    opacity = 0.5,
): string {
    const { x = 0, y, w, h } = area;
    // The digits are read in pairs at 1, 3 and 5, so the colour has to be #rrggbb; #fff would put
    // NaN into the matrix. #ff8000 becomes 1.000, 0.502 and 0.000.
    const [r, g, b] = [1, 3, 5].map(at => (Number.parseInt(colour.slice(at, at + 2), 16) / 255).toFixed(3));
    // The matrix sets one constant colour and takes the opacity from the red of the noise as 5 *
    // red - 2.5: 0.5 or less is clear, 0.6 half covered, 0.7 or more solid. A patch is about as
    // large as size, since 420 gives a frequency of 0.0024. Without sRGB the colour would count as
    // linear light and come out paler.
    const filter = define(
        id => `<filter id="${id}" filterUnits="userSpaceOnUse" x="${x}" y="${y}" width="${w}" height="${h}" color-interpolation-filters="sRGB">
<feTurbulence type="fractalNoise" baseFrequency="${(1 / size[0]).toFixed(4)} ${(1 / size[1]).toFixed(4)}" numOctaves="3" seed="${seed}"/>
<feColorMatrix type="matrix" values="0 0 0 0 ${r}  0 0 0 0 ${g}  0 0 0 0 ${b}  5 0 0 0 -2.5"/></filter>`,
    );
    // The black is never seen, because the filter does not read what it is laid on; the rectangle
    // only carries it.
    return rect(x, y, w, h, 0, "#000", { filter, opacity });
}

interface Sky {
    w: number;
    h: number;
    /** Where the mountains stand. */
    base: number;
    seed: number;
    /** Place of the sun as a part of the width, none without. */
    sun?: number | null;
    /** How high the mountains reach, as a part of the sky. */
    peaks?: number;
    clouds?: boolean;
}

/** Sky, sun and three ranges that grow paler with distance. */
export function sky(mood: Mood, { w, h, base, seed, sun = 0.7, peaks = 0.72, clouds = true }: Sky): string {
    // Stars and clouds share this sequence, with four draws for a star, so the same seed gives
    // other clouds at night than by day.
    const random = numbers(seed);
    const count = Math.max(3, w / 200);
    // Nearer ranges stand a little lower, reach less high and have more peaks. Each takes its own
    // seed, or the same draws would shape all three.
    const range = (depth: number, lift: number, high: number, more: number) =>
        mountains({
            w,
            base: base + lift,
            high: base * high * peaks,
            count: count + more,
            colour: mood.far[depth],
            mist: mood.mist,
            seed: seed + depth + 1,
            snow: mood.snow,
        });
    // A band of mist, clear at both rims and thickest at .55 of its height. y and high are parts
    // of base: 0.62 and 0.44 give a band from 0.62 to 1.06 of base, which veils the foot of the
    // range.
    const haze = (y: number, high: number, strength: number) =>
        rect(0, y * base, w, high * base, 0, gradient([`${mood.mist}/0`, `${mood.mist}/${strength}@.55`, `${mood.mist}/0`]));
    // Goes from far to near: each band of mist lies over its range and under the next, and the
    // clouds hang before the farthest peaks but behind the other two ranges.
    return [
        rect(0, 0, w, h, 0, gradient(mood.sky)),
        sun === null ? "" : light(w * sun, base * 0.4, base * 0.13, mood),
        mood.night
            ? times(w / 9, () =>
                  circle(Math.round(random() * w), Math.round(random() * base * 0.8), Math.round(6 + random() * 12) / 10, "#fff", {
                      opacity: (0.35 + random() * 0.6).toFixed(2),
                  }),
              ).join("")
            : "",
        range(0, 6, 1, 0),
        haze(0.62, 0.44, 0.75),
        clouds ? times(w / 240, () => cloud(random() * w, base * (0.14 + random() * 0.4), 0.45 + random() * 0.6, mood)).join("") : "",
        range(1, 14, 0.72, 2),
        haze(0.74, 0.38, 0.8),
        range(2, 20, 0.44, 3),
        haze(0.86, 0.3, 0.7),
    ].join("");
}

/** Sun or moon with its halo. */
export const light = (x: number, y: number, radius: number, mood: Mood): string =>
    circle(x, y, radius * 4.6, gradient([`${mood.sun}/.95`, `${mood.sun}/.3@.42`, `${mood.sun}/0`], "round")) +
    circle(x, y, radius, mood.sun, { opacity: 0.96 }) +
    (mood.night
        ? circle(x - radius * 0.3, y - radius * 0.2, radius * 0.22, "#000", { opacity: 0.06 }) +
          circle(x + radius * 0.34, y + radius * 0.3, radius * 0.3, "#000", { opacity: 0.05 })
        : "");

export const cloud = (x: number, y: number, scale: number, mood?: Pick<Mood, "cloud" | "mist">, opacity = 0.93): string => {
    // Without cloud colours of its own a mood gives white above and its mist below; without a mood
    // the underside is a pale blue.
    const [top, low] = mood?.cloud ?? ["#ffffff", mood ? mood.mist : "#cfe6ef"];
    return put(
        x,
        y,
        group(
            path(
                "M-60 14Q-70 2 -50 -3Q-48 -22 -27 -17Q-14 -38 8 -25Q27 -35 36 -13Q58 -15 61 2Q70 14 52 15Z",
                gradient([top, `${top}@.5`, low]),
            ) +
                line("M-44 5Q-40 -7 -28 -3M-18 -5Q-10 -19 4 -11M22 -1Q30 -9 40 -3", "#5a8aa8", 2.4, { opacity: 0.22 }) +
                line("M-44 -12Q-36 -18 -28 -14M-8 -25Q0 -30 8 -22", "#fff", 2.6, { opacity: 0.8 }),
            "",
            { opacity },
        ),
        scale,
    );
};

interface Range {
    w: number;
    base: number;
    high: number;
    count: number;
    colour: string;
    mist: string;
    seed: number;
    snow?: boolean;
}

/** Steep peaks in ink wash: a lit body, a shaded side with a brush edge, fading into mist at the foot. */
export function mountains({ w, base, high, count, colour, mist, seed, snow }: Range): string {
    const random = numbers(seed);
    // The width is cut into count slots, and a peak keeps to the middle six tenths of its own.
    // With w 1600 and count 8 a slot is 200 wide: the first peak falls between 40 and 160, and its
    // left foot reaches 100 to 170 from there. Heights run from 0.45 to 1 of high.
    const peaks = times(count, i => ({
        x: ((i + 0.2 + random() * 0.6) * w) / count,
        h: high * (0.45 + 0.55 * random()),
        b: (w / count) * (0.5 + 0.35 * random()),
    }));
    // The tallest come first and so stand behind the lower ones.
    return peaks
        .sort((a, b) => b.h - a.h)
        .map(({ x, h, b }) => {
            // One flank from the summit down, sign -1 for the left and 1 for the right. The square
            // root opens the summit quickly and the high power flares the foot; at t = 1 they add
            // up to 1, so the foot lies b * reach from x.
            const side = (sign: number, reach: number): Point[] =>
                times(10, i => {
                    // The power crowds the points near the summit: step 3 of 9 lies only about
                    // 0.15 of the way down.
                    const t = (i / 9) ** 1.7;
                    // No wobble at the first and last step, so that both flanks meet in one summit
                    // and stand on the base.
                    const wobble = i && i < 9 ? (random() - 0.5) * b * 0.1 : 0;
                    return [x + sign * (b * reach * (0.46 * Math.sqrt(t) + 0.54 * t ** 2.6) + wobble), base - h * (1 - t)];
                });
            const [left, right] = [side(-1, 1), side(1, 0.95)];
            // Both flanks begin with the summit, so it stands in the list twice. The middle
            // between the two is the summit itself, and flowing therefore keeps the peak instead
            // of rounding it off.
            const ridge = flowing([...left.slice().reverse(), ...right]);
            // The way back up for the shaded side, from near the foot to near the summit. It jumps
            // between 0.24 and 0.02 of b, by less as t shrinks, which gives the torn edge.
            const brush = times(8, k => {
                const t = ((8 - k) / 9) ** 1.7;
                return d`L${x + b * (k % 2 ? 0.24 : 0.02) * Math.sqrt(t) + b * 0.03} ${base - h * (1 - t)}`;
            });
            const [l, r] = [left[3], right[3]];
            // The lower hem of the cap, from the right flank to the left in six steps. Even k
            // lifts it by 0.07 h and odd k drops it by 0.05 h, which makes the teeth.
            const fringe = times(
                6,
                k => d`L${r[0] + ((l[0] - r[0]) * (k + 1)) / 6} ${r[1] + ((l[1] - r[1]) * (k + 1)) / 6 + h * (k % 2 ? 0.05 : -0.07)}`,
            );
            const cap = flowing([...left.slice(0, 4).reverse(), ...right.slice(0, 4)]) + fringe.join("");
            // Short hatching that starts between 0.12 and 0.52 of the way down. The square root
            // keeps it nearer to the middle where the peak is narrow.
            const strokes = times(5, () => {
                const t = 0.12 + random() * 0.4;
                const at = x + b * (random() - 0.55) * 0.5 * Math.sqrt(t);
                return d`M${at} ${base - h * (1 - t)}q${b * 0.02} ${h * 0.06} ${-b * 0.02} ${h * (0.1 + random() * 0.1)}`;
            });
            return (
                path(`${ridge}Z`, gradient([colour, `${colour}@.35`, `${mist}/0`])) +
                path(`${flowing(right)}${brush.join("")}Z`, gradient(["#17324a/.3", "#17324a/.12@.5", "#17324a/0"])) +
                path(`${cap}Z`, snow ? "#ffffff" : "#245a48", { opacity: snow ? 0.92 : 0.2 }) +
                line(
                    d`M${x - b * 0.16} ${base - h * 0.9}Q${x - b * 0.3} ${base - h * 0.82} ${x - b * 0.33} ${base - h * 0.62}`,
                    "#fff",
                    2 + b * 0.03,
                    { opacity: 0.3 },
                ) +
                line(strokes.join(""), "#17324a", 1.6, { opacity: 0.18 })
            );
        })
        .join("");
}

/** Round hills down to `to`, with light on their backs. */
export function hills(w: number, y: number, high: number, colours: string[], seed: number, to: number): string {
    const random = numbers(seed);
    let ridge = d`M-10 ${y}`;
    // Hills are 90 to 220 wide, and the loop runs until one reaches w, so that no gap is left at
    // the right. A curve goes only half way to its control point: with high 40 that point lies 20
    // to 60 above y, the back about 10 to 30.
    for (let x = -10; x < w; ) {
        const wide = 90 + random() * 130;
        ridge += d`Q${x + wide / 2} ${y - high * (0.5 + random())} ${x + wide} ${y + (random() - 0.5) * high * 0.3}`;
        x += wide;
    }
    // Only the ridge gets the light; a stroke round the closed shape would also run down its sides
    // and along the foot.
    return path(`${ridge}V${to}H-10Z`, gradient(colours)) + line(ridge, "#fff", 2.4, { opacity: 0.3 });
}

interface Meadow {
    x?: number;
    w: number;
    y: number;
    h: number;
    seed: number;
    /** Tufts and flowers for ten thousand square pixels. */
    lush?: number;
    /** Where nothing grows. */
    bare?: (x: number, y: number) => boolean;
}

/** Open ground from its far edge to the lower edge of the picture. */
export function meadow(mood: Mood, { x = 0, w, y, h, seed, lush = 3, bare }: Meadow): string {
    const random = numbers(seed);
    const [lit, own, deep] = mood.ground;
    const area = { x, y, w, h };
    // lush counts by area: 1920 by 400 with 3 comes to about 230 tufts.
    const grown = times((w * h * lush) / 10000, i => {
        const [px, py] = [x + random() * w, y + 8 + random() * (h - 8)];
        // The length is asked first, since a mood may have no flowers; its tufts then stay plain.
        const flower = mood.flowers.length && i % 3 === 0 ? mood.flowers[i % mood.flowers.length] : undefined;
        // Tufts grow towards the viewer: 700 further down adds 0.5 to the scale.
        const size = 0.5 + random() * 0.4 + (py - y) / 1400;
        // bare gets picture coordinates and is asked after the draws, so a cleared place leaves
        // the other tufts where they were.
        return bare?.(px, py) ? "" : put(px, py, tuft(i % 2 ? mood.leaf[1] : deep, flower), size);
    });
    // The patches go from broad to fine, each with its own seed, and the tufts come last so that
    // no patch stains them.
    return (
        rect(x, y, w, h, 0, gradient([lit, `${own}@.45`, deep])) +
        wash(area, lit, [420, 90], seed, 0.6) +
        wash(area, deep, [300, 70], seed + 1, 0.4) +
        wash(area, mood.snow ? "#8fb4d4" : mood.leaf[1], [90, 26], seed + 2, 0.22) +
        grown.join("")
    );
}

interface Trodden {
    /** Corners of the outline. */
    outline: Point[];
    seed: number;
}

/** Earth without grass: a field trodden by armies or a yard, with its lip of grass. */
export function earth(mood: Mood, { outline, seed }: Trodden): string {
    const random = numbers(seed);
    const [lit, own, edge] = mood.road;
    // This has to stay the first use of random. The grass at the end builds the outline anew from
    // numbers(seed) and meets this edge only if both start with the same draws.
    const shape = flowing(ragged(outline, random), true);
    const xs = outline.map(([x]) => x);
    const ys = outline.map(([, y]) => y);
    // The margin of 30 holds the unsteady corners, which stray by 6 at most.
    const [left, top] = [Math.min(...xs) - 30, Math.min(...ys) - 30];
    const area = { x: left, y: top, w: Math.max(...xs) + 30 - left, h: Math.max(...ys) + 30 - top };
    const clip = define(id => `<clipPath id="${id}"><path d="${shape}"/></clipPath>`);
    // Pebbles and ruts are strewn over the whole box, and the clip shape cuts off what falls
    // outside. A pebble is half as high as it is wide, like ground seen at a slant.
    const pebbles = times((area.w * area.h) / 3400, i => {
        const [x, y, r] = [left + random() * area.w, top + random() * area.h, 1.4 + random() * 4];
        return ellipse(Math.round(x), Math.round(y), Number(r.toFixed(1)), Number((r * 0.5).toFixed(1)), i % 3 ? edge : "#fff", {
            opacity: i % 3 ? 0.42 : 0.5,
        });
    });
    const ruts = times(area.h / 24, i => {
        const y = top + 24 + i * 24 + random() * 14;
        const start = left + random() * area.w * 0.8;
        const long = 120 + random() * 320;
        return d`M${start} ${y}q${long * 0.3} ${5 - random() * 10} ${long * 0.55} ${random() * 4}t${long * 0.45} ${random() * 6 - 3}`;
    });
    // The grass lip is the same shape moved up by 3.5, so it shows chiefly along the far edge.
    // Inside the clip the stroke of 16 loses its outer half and leaves a darker rim 8 wide.
    return (
        path(shape, mood.leaf[2], {
            opacity: 0.5,
            transform: "translate(0 -3.5)",
            stroke: mood.leaf[2],
            "stroke-width": 4,
            "stroke-linejoin": "round",
        }) +
        path(shape, own, { stroke: edge, "stroke-width": 3, "stroke-linejoin": "round" }) +
        group(
            wash(area, lit, [360, 70], seed, 0.85) +
                wash(area, edge, [240, 44], seed + 3, 0.34) +
                line(ruts.join(""), edge, 3.4, { opacity: 0.24, "stroke-dasharray": "70 12 34 20" }) +
                pebbles.join("") +
                path(shape, "none", { stroke: edge, "stroke-width": 16, opacity: 0.22 }),
            "",
            { "clip-path": clip },
        ) +
        verge(mood, ragged(outline, numbers(seed)), random)
    );
}

/** An outline with more, unsteady corners. */
function ragged(outline: Point[], random: () => number): Point[] {
    // Edges are cut into pieces of about 46: a length of 100 gives round(2.17) = 2. At least one
    // piece remains, so that a short edge keeps its corner.
    return outline.flatMap((from, i) => {
        const to = outline[(i + 1) % outline.length];
        const steps = Math.max(1, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / 46));
        // k stops before steps, because the end of this edge is the start of the next one.
        return times(
            steps,
            k =>
                [
                    from[0] + ((to[0] - from[0]) * k) / steps + (random() - 0.5) * 12,
                    from[1] + ((to[1] - from[1]) * k) / steps + (random() - 0.5) * 11,
                ] as Point,
        );
    });
}

/** Grass that hangs over an edge. */
const verge = (mood: Mood, edge: Point[], random: () => number): string =>
    edge
        .flatMap(([x, y]) =>
            times(1 + random() * 1.6, i =>
                put(x + random() * 40 - 20, y + random() * 7, tuft(mood.leaf[i ? 2 : 1]), 0.5 + random() * 0.35),
            ),
        )
        .join("");

/** Streets along their middle lines; all edges lie below all surfaces, so that crossings merge. */
export function streets(ways: { d: string; w: number }[], [lit, own, edge]: Mood["road"], seed: number): string {
    // One layer for all ways at once. The lit layer takes 7 away, so a way has to be wider than 7
    // to show it.
    const all = (colour: string, grow: number, more = {}) => ways.map(way => line(way.d, colour, way.w + grow, more)).join("");
    // Each row is the whole way moved up or down by 0.24 of its width. Dashes of 5, 7 and 9 with
    // unlike gaps keep the rows out of step.
    const stones = ways.flatMap(({ d: way, w }) =>
        [-0.3, 0, 0.3].map((_, row) =>
            line(way, edge, w * 0.13, {
                opacity: 0.3,
                "stroke-dasharray": `${5 + row * 2} ${17 + row * 6 + (seed % 3)}`,
                "stroke-dashoffset": row * 9,
                transform: `translate(${row * 3 - 3} ${(row - 1) * w * 0.24})`,
            }),
        ),
    );
    return (
        all("#2c4a1c", 12, { opacity: 0.2, transform: "translate(0 3)" }) +
        all(edge, 7) +
        all(own, 2) +
        all(lit, -7, { opacity: 0.75 }) +
        stones.join("")
    );
}

/** Water with foam at its shore. */
export const water = (shape: string, mood: Mood, { w, y, h, seed }: { w: number; y: number; h: number; seed: number }): string => {
    const random = numbers(seed);
    const clip = define(id => `<clipPath id="${id}"><path d="${shape}"/></clipPath>`);
    // Ripples are strewn from 0 to w and from y to y + h, so that box has to hold the shape, or
    // parts of it stay smooth. t mirrors the first bow: a wave goes up, then down.
    const waves = times((w * h) / 1500, () => {
        const long = 14 + random() * 30;
        return d`M${random() * w} ${y + random() * h}q${long / 4} -4 ${long / 2} 0t${long / 2} 0`;
    });
    return (
        path(shape, mood.road[2], { transform: "translate(0 4)", opacity: 0.6 }) +
        path(shape, gradient(mood.water), { stroke: "#fff", "stroke-width": 3, "stroke-opacity": 0.85 }) +
        group(wash({ y, w, h }, "#ffffff", [160, 12], seed, 0.3) + line(waves.join(""), "#fff", 2.2, { opacity: 0.6 }), "", {
            "clip-path": clip,
        })
    );
};

/** A floor of square slabs, seen from above at a slant. */
export function paving(
    area: { x?: number; y: number; w: number; h: number },
    [lit, own, dark]: [string, string, string],
    seed: number,
): string {
    const { x = 0, y, w, h } = area;
    const random = numbers(seed);
    const rows: number[] = [y];
    // Rows grow deeper towards the viewer: the lines lie at y, y + 24, y + 50.6, y + 79.8 and so
    // on, until one is at or below y + h.
    for (let high = 24; rows[rows.length - 1] < y + h; high += 2.6) rows.push(rows[rows.length - 1] + high);
    const wide = 84;
    // Joints run to the left on their way down: 100 lower is 62 further left.
    const lean = (at: number) => (at - y) * -0.62;
    // Enough columns for the width and for what the slant takes away at the right. 1920 by 400
    // gives 28 + 2 = 30, and from x = 0 the last joint still ends at 2188.
    const count = Math.ceil((w + h) / wide) + 2;
    // row has to be less than rows.length - 1, since a slab needs the line below it too.
    const slab = (column: number, row: number) => {
        const [top, foot] = [rows[row], rows[row + 1]];
        const left = x + column * wide;
        return d`M${left + lean(top)} ${top}h${wide}L${left + wide + lean(foot)} ${foot}h${-wide}Z`;
    };
    // The lot may fall on a slab twice, but all of them lie in one path, so it gets no darker.
    const some = (share: number, colour: string, opacity: number) =>
        path(
            times(count * (rows.length - 1) * share, () =>
                slab(Math.floor(random() * count), Math.floor(random() * (rows.length - 1))),
            ).join(""),
            colour,
            { opacity },
        );
    const joints =
        rows.map(top => d`M${x} ${top}h${w}`).join("") +
        times(count, i => d`M${x + i * wide} ${y}L${x + i * wide + lean(y + h)} ${y + h}`).join("");
    const chips = times((w * h) / 16000, () => {
        const [row, column] = [Math.floor(random() * (rows.length - 1)), Math.floor(random() * count)];
        const at = x + column * wide + lean(rows[row]);
        return d`M${at + 4} ${rows[row]}l${8 + random() * 10} ${5 + random() * 5}l${4 + random() * 12} ${4 - random() * 6}`;
    });
    return (
        rect(x, y, w, h, 0, down(lit, `${own}@.4`, own)) +
        some(0.2, lit, 0.4) +
        some(0.16, dark, 0.16) +
        wash(area, dark, [300, 70], seed, 0.36) +
        wash(area, lit, [340, 80], seed + 1, 0.42) +
        line(joints, dark, 2.6, { opacity: 0.62 }) +
        line(joints, "#fff", 1.4, { opacity: 0.3, transform: "translate(1.6 2)" }) +
        line(chips.join(""), dark, 1.8, { opacity: 0.55 })
    );
}

/** Boards that run along the field. */
export function planks(
    area: { x?: number; y: number; w: number; h: number },
    [lit, own, dark]: [string, string, string],
    seed: number,
): string {
    const { x = 0, y, w, h } = area;
    const random = numbers(seed);
    let out = rect(x, y, w, h, 0, own);
    // Rows start 20 high and gain 2.2 each, and the last may reach past the area.
    for (let top = y, high = 20; top < y + h; top += high, high += 2.2) {
        // A row begins up to 200 left of the area, so that the ends of the boards do not line up
        // from row to row.
        for (let left = x - random() * 200; left < x + w; ) {
            const long = 190 + random() * 160;
            // The extra pixel of height lets rows overlap and hides gaps left by rounding.
            out +=
                rect(Math.round(left), Math.round(top), Math.round(long), Math.round(high + 1), 1, down(lit, `${own}@.3`, own), {
                    stroke: dark,
                    "stroke-width": 1.8,
                    opacity: (0.75 + random() * 0.25).toFixed(2),
                }) +
                line(d`M${left + 12} ${top + high * 0.4}h${long * 0.4}m${long * 0.1} ${high * 0.24}h${long * 0.3}`, dark, 1.3, {
                    opacity: 0.3,
                }) +
                circle(Math.round(left + 6), Math.round(top + high / 2), 1.7, CONTOUR, { opacity: 0.55 }) +
                circle(Math.round(left + long - 6), Math.round(top + high / 2), 1.7, CONTOUR, { opacity: 0.55 });
            left += long;
        }
    }
    return out + wash(area, dark, [340, 50], seed, 0.34) + wash(area, lit, [300, 60], seed + 1, 0.3);
}

/** A steep face of rock along the far edge. */
export const cliff = (colours: string[], seed: number, top = 8, w = 1920): string => {
    // Remainders take the place of chance. With seed 1 and top 8, i = 1 gives (37 + 13) % 26 = 24
    // and a corner at 60 32, then (53 + 7) % 30 = 0 and one at 94 14.
    const points = times(
        w / 60 + 1,
        i => d`L${i * 60} ${top + ((i * 37 + seed * 13) % 26)}L${i * 60 + 34} ${top + 6 + ((i * 53 + seed * 7) % 30)}`,
    );
    const edges = times(w / 30, i => {
        const [x, y] = [i * 30 + ((i * 17) % 20), top + 14 + ((i * 29) % 30)];
        return d`M${x} ${y}l${6 - (i % 3) * 6} 16l${(i % 2) * 12 - 6} 14l4 22`;
    });
    // The foot stays at 110 whatever top is, and the wash is 100 - top high, so top has to be less
    // than 100.
    return (
        path(`M-10 110V${top}${points.join("")}L${w + 10} ${top}V110Z`, gradient(colours), edged(3)) +
        line(edges.join(""), CONTOUR, 2, { opacity: 0.32 }) +
        line(edges.join(""), "#fff", 1.6, { opacity: 0.26, transform: "translate(2.4 1)" }) +
        wash({ y: top, w, h: 100 - top }, "#ffffff", [120, 40], seed, 0.16)
    );
};

/** A wall inside a building, with what hangs and stands at it. */
export const hall = (wall: string[], band: string, w = 1920): string =>
    rect(0, 0, w, 96, 0, gradient(wall)) +
    rect(0, 0, w, 12, 0, band, edged(2)) +
    rect(0, 78, w, 14, 0, band, edged(2)) +
    line(times(w / 60, i => `M${i * 60 + 30} 14V77`).join(""), CONTOUR, 1.6, { opacity: 0.16 });

/** A river along its middle line, on a map. */
export const stream = (way: string, { water: [lit, own, deep], road }: Pick<Mood, "water" | "road">, w: number): string => {
    // The three dash patterns repeat after 32, 38 and 45, so that the tracks of foam do not fall
    // into step.
    const ripple = (dash: string, x: number, y: number) =>
        line(way, "#fff", 1.7, { "stroke-dasharray": dash, opacity: 0.65, transform: `translate(${x} ${y})` });
    // From the widest to the narrowest, so that each line leaves a border of the one below: w 40
    // gives 58, 51.2, 40, 30.4 and 13.6. The middle stop may end in a place such as @.5, which is
    // no part of a line's colour; slice keeps just #rrggbb.
    return (
        line(way, road[2], w * 1.45, { opacity: 0.35, transform: "translate(0 3)" }) +
        line(way, road[0], w * 1.28) +
        line(way, deep, w) +
        line(way, own.slice(0, 7), w * 0.76) +
        line(way, lit, w * 0.34, { opacity: 0.45 }) +
        ripple("7 25", -w * 0.24, -2) +
        ripple("5 33", w * 0.22, 5) +
        ripple("4 41", 0, 11)
    );
};
