/**
 * Maps progress from 0 to 1 onto eased progress with the same ends. Most curves are written as
 * ease-in, and `out` and `inOut` derive the others by mirroring them.
 */
export type Easing = (t: number) => number;

const out =
    (ease: Easing): Easing =>
    t =>
        1 - ease(1 - t);
const inOut =
    (ease: Easing): Easing =>
    t =>
        t < 0.5 ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;

const quad: Easing = t => t * t;
const cubic: Easing = t => t ** 3;
const quart: Easing = t => t ** 4;
/**
 * Dips below 0 before it rises: 0.5 gives about -0.088.
 */
const back: Easing = t => t * t * (2.70158 * t - 1.70158);
const sine: Easing = t => 1 - Math.cos((t * Math.PI) / 2);
const elastic: Easing = t => (t === 0 || t === 1 ? t : -(2 ** (10 * t - 10)) * Math.sin((t * 10 - 10.75) * ((2 * Math.PI) / 3)));
const bounceOut: Easing = t => {
    // Each arc is a parabola with its lowest point at `start / 2.75` and height `rest`;
    // neighbouring arcs meet at 1.
    const [start, rest] = t < 1 / 2.75 ? [0, 0] : t < 2 / 2.75 ? [1.5, 0.75] : t < 2.5 / 2.75 ? [2.25, 0.9375] : [2.625, 0.984375];
    return 7.5625 * (t - start / 2.75) ** 2 + rest;
};

/** Easing functions. */
export const Ease = {
    linear: (t: number): number => t,
    quadIn: quad,
    quadOut: out(quad),
    quadInOut: inOut(quad),
    cubicOut: out(cubic),
    quartOut: out(quart),
    backIn: back,
    backOut: out(back),
    sineIn: sine,
    sineOut: out(sine),
    sineInOut: inOut(sine),
    elasticOut: out(elastic),
    bounceOut,
};
