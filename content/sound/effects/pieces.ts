/*
 * Builds the groups of elements that recipes layer into effects. A piece takes a start `at` and
 * adds its own inner delays to it, so the whole group moves together: `burst(0.8, 0.12)` starts
 * its debris at 0.12 + 0.1 = 0.22. Pieces that return an array must be spread with `...` into a
 * recipe, while those typed as a single `Element` go in as they are.
 */
import { type Element, grains, hiss, struck, thump, tone, tune, voice } from "../elements";

/** Things that many effects are made of. Larger ones are lower and last longer. */

/** What bursts: a crack, a push of air, the ground, then debris. */
export const burst = (size: number, at = 0): Element[] => [
    hiss(0.9 * size, [8000 / size, 1800 / size, 400 / size, 180], { keep: "low", at }),
    thump(0.6 * size, 200 / size, 44, { at, level: 0.9 }),
    grains(0.7 * size, 40, [500, 3000], { at: at + 0.1, level: 0.35, shape: [0.4, 1, 0.5, 0] }),
];

/**
 * Both layers share one start and one length, so `flames(0.4)` and `flames(1)` differ in duration
 * alone. There is no level parameter: a recipe balances flames by setting the level of what it
 * puts beside them.
 */
export const flames = (seconds: number, at = 0): Element[] => [
    hiss(seconds, [260, 2200, 900, 300], { keep: "low", width: 0.7, shape: [0, 1, 0.6, 0.3, 0], flutter: [17, 0.35], at }),
    grains(seconds, 55, [900, 5000], { at, level: 0.35, shape: [0.2, 1, 0.7, 0] }),
];

/**
 * The third frequency is derived and lies below the first: `gust(0.34, 500, 1700)` runs 500, 1700,
 * 400. `low` may exceed `high`, which turns the rise into a dip: 1800 and 500 give 1800, 500,
 * 1440. As `level` comes last, a quieter gust has to spell out its start, even when that is 0.
 */
export const gust = (seconds: number, low: number, high: number, at = 0, level = 1): Element =>
    hiss(seconds, [low, high, low * 0.8], { width: 1.8, shape: [0, 0.35, 1, 0.5, 0], at, level });

/** A blade through the air. */
export const slash = (seconds = 0.28, at = 0, pitch = 1): Element[] => [
    hiss(seconds, [500 * pitch, 3300 * pitch, 420 * pitch], { width: 2.2, shape: [0, 0.5, 1, 0.3, 0], at }),
    hiss(seconds * 0.85, [2500 * pitch, 6000 * pitch, 2200 * pitch], { width: 3, shape: [0, 1, 0], at: at + 0.02, level: 0.3 }),
];

/** Steel on steel. */
export const clang = (at = 0, pitch = 1, seconds = 0.5): Element[] => [
    hiss(0.04, 4200, { at, level: 0.6 }),
    struck("steel", seconds, 660 * pitch, { at, level: 0.45 }),
    struck("steel", seconds * 0.8, 873 * pitch, { at: at + 0.004, level: 0.35 }),
];

/** Something soft is hit hard. */
export const punch = (at = 0, pitch = 1): Element[] => [
    thump(0.2, 260 * pitch, 95 * pitch, { at }),
    hiss(0.09, [2600, 600], { keep: "low", at, level: 0.9 }),
    hiss(0.025, 2000, { at, level: 0.7 }),
];

/**
 * `level` multiplies both layers, which keeps their balance: at 0.5 they get 0.25 and 0.45. The
 * glass starts 0.02 late and lasts twice as long, so it goes on alone from 0.3 to 0.62.
 */
export const ice = (at = 0, level = 1): Element[] => [
    grains(0.3, 120, [2500, 8000], { at, level: 0.5 * level, shape: [1, 0.4, 0] }),
    grains(0.6, 24, [1600, 4400], { material: "glass", at: at + 0.02, level: 0.9 * level, shape: [1, 0.5, 0.2] }),
];

/**
 * Rubble over a low rumble, both as long as `seconds`: `stones(0.8, 0.2)` spans 0.2 to 1. The
 * rumble is held at level 0.5 to stay under the stones.
 */
export const stones = (seconds: number, at = 0): Element[] => [
    grains(seconds, 26, [180, 900], { material: "stone", at, shape: [0.6, 1, 0.6, 0.1] }),
    hiss(seconds, [900, 350], { keep: "low", at, level: 0.5, shape: [0.3, 1, 0.5, 0] }),
];

/**
 * Starts and levels of the cracks pair up by position (0.06 with 0.6, 0.15 with 0.8), so edit both
 * lists together. `seconds` stretches just the rumble; cracks and thump keep their lengths. The
 * last crack ends at 0.22 + 0.14 = 0.36, still inside the rumble of `thunder(0.5)`, which lasts
 * until 0.53.
 */
export const thunder = (seconds: number, at = 0): Element[] => [
    hiss(0.14, [7000, 1200], { keep: "low", at: [at, at + 0.06, at + 0.15, at + 0.22], level: [1, 0.6, 0.8, 0.4] }),
    hiss(seconds, [520, 170], { keep: "low", at: at + 0.03, level: 0.9, shape: [0.5, 1, 0.6, 0.35, 0.15, 0], flutter: [7, 0.5] }),
    thump(0.5, 150, 45, { at, level: 0.6 }),
];

/**
 * The drops follow the water by 0.08 and last as long, so the piece ends at `at + seconds + 0.08`:
 * `splash(0.6, 0.18)` ends at 0.86.
 */
export const splash = (seconds: number, at = 0): Element[] => [
    hiss(seconds, [700, 2800, 900], { width: 0.8, at, shape: [0, 1, 0.6, 0.25, 0] }),
    grains(seconds, 60, [500, 2200], { material: "glass", at: at + 0.08, level: 0.22, shape: [0.5, 1, 0.4, 0] }),
];

/** A beast with a wide throat; a larger one has a lower voice. */
export const roar = (seconds: number, pitch: number, at = 0, level = 1): Element =>
    voice("a", seconds, [pitch * 0.65, pitch * 1.15, pitch, pitch * 0.7, pitch * 0.5], {
        size: 1.55,
        rough: 0.22,
        breath: 0.9,
        flutter: [27, 0.45],
        shape: [0, 0.8, 1, 0.7, 0.3, 0],
        at,
        level,
    });

/**
 * The pitch path is fixed, so two crowds differ by vowel, length, start and level. Recipes overlap
 * them for a fuller cheer: one of 1.3 from 0 and one of 1.2 from 0.5 sound together for 0.8.
 */
export const crowd = (vowel: "a" | "o" | "e", seconds: number, at = 0, level = 1): Element =>
    voice(vowel, seconds, [150, 205, 195, 130], { crowd: 18, rough: 0.05, breath: 0.35, shape: [0, 1, 0.85, 0.6, 0], at, level });

/** Something that glitters: quick steps up the scale. */
export const sparkle = (at = 0, level = 0.5): Element => tune("glockenspiel", "5 6 1' 2' 3' 5'", 0.05, { at, level, force: [50, 90] });

/** Rings and holds: what is sacred or protects. */
export const halo = (seconds: number, pitch: number, at = 0, level = 0.5): Element =>
    tone(seconds, pitch, { partials: [0.5, 0, 0.3], vibrato: [5, 0.006], shape: [0, 1, 0.7, 0.3, 0], at, level });

/** The great drum. */
export const drum = (at: number | number[] = 0, level: number | number[] = 1): Element[] => [
    thump(0.6, 220, 92, { at, level }),
    struck("wood", 0.2, 290, { at, level: 0.8 }),
    hiss(0.05, 1300, { at, level: 0.7 }),
];

/**
 * Beats are counted from `at`: `hooves([0, 0.2], 1)` strikes at 1 and 1.2. Wood and thump get the
 * same times, so each step is a knock with weight under it. Levels do not vary by beat.
 */
export const hooves = (beats: number[], at = 0): Element[] => [
    struck("wood", 0.06, 450, { at: beats.map(beat => at + beat), level: 0.5 }),
    thump(0.12, 150, 72, { at: beats.map(beat => at + beat) }),
];
