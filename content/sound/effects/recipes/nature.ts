/*
 * Maps the keys of nature sounds to effects, from animal calls to felled trees and broken rocks.
 * Calls that change vowel are joined from several voices whose ends must match. In AUDIO_ANIMAL03
 * the "i" lasts until 0.35 and the "a" starts at 0.33; the first ends at pitch 660 and shape 0.5,
 * the second begins at 670 and 0.5, so the cry passes over without a gap. Change one side of such
 * a joint and the other has to follow.
 */
import { type Element, grains, hiss, struck, thump, tone, voice } from "../../elements";
import { blow, type Effect, type Effects, move } from "../Effect";
import { stones } from "../pieces";

/**
 * The last pitch is derived from the first: 3200 to 4300 ends on 3040, and a falling chirp from
 * 4100 to 3300 comes back up to 3895. A list for `at` repeats the same chirp at each time, and
 * then `level` may be one number or a list. Keep the steps longer than `seconds` if the notes
 * should stay apart: steps of 0.1 with a length of 0.08 leave gaps of 0.02.
 */
const chirp = (from: number, to: number, at: number | number[], seconds = 0.08, level: number | number[] = 1): Element =>
    tone(seconds, [from, to, from * 0.95], { partials: [0.15], shape: [0, 1, 0], at, level });

/**
 * The pitch jumps up by 35% and drops below where it began: 1250 runs 1250, 1687.5, 1000. Both
 * recipes start it at 0.02, so that the strike is heard just before the bird answers.
 */
const squawk = (seconds: number, pitch: number, at = 0, level = 1): Element =>
    voice("beak", seconds, [pitch, pitch * 1.35, pitch * 0.8], { rough: 0.06, breath: 0.4, flutter: [55, 0.4], at, level });

/**
 * Overrides shared by the six town animals, which makes them the quietest entries of this table,
 * with larger `room` values than the near birds have. All six get this same object, so a change
 * here moves them together; to vary one, spread it into a new object instead of changing it.
 */
const faraway: Partial<Effect> = { loud: -29, room: [1.4, 0.5], wide: true };

/** Beasts, birds, trees and rocks. */
export const NATURE: Effects = {
    // heard from the town now and then: a sparrow, a dog, a cat, an ox, a cock, frogs
    AUDIO_ANIMAL01: move([chirp(3200, 4300, [0, 0.13, 0.26, 0.7, 0.8]), chirp(4100, 3300, [0.42, 0.95], 0.12, 0.7)], faraway),
    AUDIO_ANIMAL02: move(
        [voice("a", 0.17, [330, 470, 260], { size: 0.9, rough: 0.09, breath: 0.6, at: [0, 0.32, 0.95], level: [1, 0.9, 0.7] })],
        faraway,
    ),
    AUDIO_ANIMAL03: move(
        [
            voice("i", 0.35, [520, 700, 660], { size: 0.62, breath: 0.1, shape: [0, 0.6, 0.5] }),
            voice("a", 0.5, [670, 640, 480], { size: 0.62, breath: 0.1, at: 0.33, shape: [0.5, 1, 0.6, 0] }),
        ],
        faraway,
    ),
    AUDIO_ANIMAL04: move(
        [
            voice("u", 0.5, [95, 120], { size: 1.3, shape: [0, 1, 1] }),
            voice("o", 1, [120, 128, 104, 84], { size: 1.3, rough: 0.06, at: 0.46, shape: [1, 1, 0.6, 0] }),
        ],
        faraway,
    ),
    AUDIO_ANIMAL05: move(
        [
            voice("o", 0.16, [560, 640], { size: 0.7, at: [0, 0.22], rough: 0.05 }),
            voice("a", 0.28, [760, 880], { size: 0.7, at: 0.44, rough: 0.05 }),
            voice("u", 0.75, [860, 800, 520], { size: 0.7, at: 0.74, rough: 0.07 }),
        ],
        faraway,
    ),
    AUDIO_ANIMAL06: move(
        [
            voice("o", 0.15, [190, 240], { size: 0.8, flutter: [46, 0.9], breath: 0.1, at: [0, 0.3, 0.85, 1.15], level: [1, 0.8, 1, 0.7] }),
            voice("u", 0.2, [140, 160], { flutter: [38, 0.9], at: [0.6, 1.5], level: 0.7 }),
        ],
        faraway,
    ),

    AUDIO_BIRD: move([chirp(2600, 3700, [0, 0.11], 0.1), chirp(3500, 2700, 0.24, 0.2)], { takes: 3, loud: -25, room: [0.9, 0.3] }),
    AUDIO_BIRD_CHEER: move(
        [
            chirp(2600, 3700, [0, 0.1, 0.2, 0.3], 0.08),
            chirp(3000, 4300, [0.42, 0.54], 0.11),
            chirp(4200, 3000, 0.68, 0.3),
            hiss(0.06, 1500, { at: [0.1, 0.2, 0.3, 0.4], level: 0.4 }),
        ],
        { loud: -23, room: [0.9, 0.3] },
    ),
    AUDIO_BIRD_HURT: blow([struck("wood", 0.07, 760), squawk(0.18, 1250, 0.02), hiss(0.06, 1400, { level: 0.5 })]),
    AUDIO_BIRD_CRIT: blow(
        [
            struck("wood", 0.09, 560),
            thump(0.15, 260, 100),
            squawk(0.34, 1500, 0.02),
            hiss(0.07, 1500, { at: [0.06, 0.14, 0.22], level: 0.5 }),
        ],
        { loud: -21, takes: 3 },
    ),

    AUDIO_GATHER_WOOD: blow(
        [
            struck("wood", 0.16, 310),
            thump(0.1, 190, 110, { level: 0.7 }),
            hiss(0.03, 2300, { level: 0.6 }),
            grains(0.12, 40, [1200, 3600], { at: 0.03, level: 0.2 }),
        ],
        { loud: -26 },
    ),
    AUDIO_GATHER_MINE: blow(
        [
            struck("steel", 0.22, 1480, { level: 0.5 }),
            struck("stone", 0.12, 620),
            hiss(0.02, 3400, { level: 0.5 }),
            grains(0.16, 30, [500, 1600], { material: "stone", at: 0.05, level: 0.25 }),
        ],
        { loud: -26 },
    ),
    AUDIO_KILL_WOOD: move(
        [
            hiss(0.5, [240, 420, 300], { width: 7, flutter: [[16, 34], 0.9], shape: [0, 0.6, 1, 0.7] }),
            hiss(0.5, [900, 2600], { at: 0.4, shape: [0, 1, 0.2], level: 0.5 }),
            thump(0.5, 150, 52, { at: 0.82 }),
            grains(0.5, 70, [900, 4200], { at: 0.8, level: 0.45, shape: [1, 0.4, 0] }),
        ],
        { loud: -21, takes: 2 },
    ),
    AUDIO_KILL_MINE: move(
        [struck("steel", 0.3, 1300, { level: 0.4 }), ...stones(0.9, 0.05), thump(0.4, 150, 55, { at: 0.1, level: 0.7 })],
        { loud: -21, takes: 2 },
    ),
};
