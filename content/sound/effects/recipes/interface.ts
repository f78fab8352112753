/*
 * Maps the keys of interface sounds to effects. An entry layers elements in an array and hands it
 * to `touch`, `move` or `news`, with a second argument where fields such as `loud` or `takes` are
 * set for that sound alone. Timing comes from each element's `at` and not from its place in the
 * array: in AUDIO_OPEN_WANTED the wood first strikes at 0.28, just as the paper of length 0.28
 * ends. The table is built while the module loads, so the helper constants have to stay above it;
 * below it, the first call would throw.
 */
import { grains, hiss, struck, thump, tone, tune } from "../../elements";
import { type Effects, move, news, touch } from "../Effect";
import { drum, gust, sparkle } from "../pieces";

/**
 * One short knock, with length and bend fixed so that the knocks of different buttons sound
 * related. Entries that need another length, such as AUDIO_ADD with 0.09, call `struck` themselves
 * and then go without the bend. Pitch order carries the gesture: AUDIO_CLOSE falls from 620 to
 * 470, and AUDIO_OPEN_CHOOSE climbs 760, 960, 1140 in steps of 0.06. To set `level`, the start
 * must be given too, as in `wood(700, 0, 0.7)`.
 */
const wood = (pitch: number, at = 0, level = 1) => struck("wood", 0.07, pitch, { bend: 0.06, at, level });
/**
 * Returns two elements, a rustle and fine crackles, so callers must spread it. `level` scales both
 * and keeps the crackles at three tenths of the rustle: `paper(0.09, 0, 0.4)` gives 0.4 and 0.12.
 * Both also share start and length, which makes overlaps easy to work out: in AUDIO_BOOK the first
 * sheet runs from 0 to 0.3 and the second from 0.2 to 0.42, so the pages overlap for 0.1. The
 * first value of `flutter` is a pair here, where `flames` gives a single number.
 */
const paper = (seconds: number, at = 0, level = 1) => [
    hiss(seconds, [1500, 4000, 2400], { width: 0.8, flutter: [[14, 30], 0.7], shape: [0, 0.6, 1, 0.3, 0], at, level }),
    grains(seconds, 70, [2200, 6500], { at, level: 0.3 * level }),
];
/**
 * A small clink, more than twice as long as `wood`, so two of them close together overlap: in
 * AUDIO_OPEN_HERO the first spans 0.14 to 0.3 and the second 0.2 to 0.36. The second of such a
 * pair is higher and quieter there, as in AUDIO_PUT_ON, which goes from 1050 at full level to 1420
 * at 0.6. It returns a single element, so it is not spread.
 */
const metal = (pitch: number, at = 0, level = 1) => struck("steel", 0.16, pitch, { at, level });

/** What fingers do: wood, paper, seals and coins. */
export const INTERFACE: Effects = {
    AUDIO_CLICK: touch([wood(820), hiss(0.015, 3600, { level: 0.4 })], { takes: 3 }),
    AUDIO_CLICK_DIALOG: touch([wood(1250), hiss(0.01, 4200, { level: 0.3 })], { takes: 3, loud: -30 }),
    AUDIO_CLOSE: touch([wood(620), wood(470, 0.055, 0.7)]),
    AUDIO_CONFIRM: touch(
        [thump(0.12, 210, 120), wood(540), hiss(0.05, 1800, { level: 0.3 }), tune("zheng", "5+1'", 0.1, { level: 0.35 })],
        { loud: -26 },
    ),
    AUDIO_CANCEL: touch([wood(560), wood(420, 0.07), hiss(0.03, 1500, { level: 0.3 })]),
    AUDIO_TAB: touch([wood(980), ...paper(0.09, 0, 0.4)], { takes: 2 }),
    AUDIO_ADD: touch([struck("wood", 0.09, 1080), struck("wood", 0.08, 1440, { at: 0.045 })], { takes: 2 }),
    AUDIO_SWITCH: touch([wood(700), ...paper(0.12, 0.03, 0.5), wood(930, 0.14)]),
    AUDIO_DIALOG: touch([tune("ruan", "5 1'", 0.07)], { loud: -26 }),
    AUDIO_ERROR: touch(
        [struck("wood", 0.11, 300), struck("wood", 0.14, 252, { at: 0.11 }), thump(0.1, 170, 110, { at: [0, 0.11], level: 0.5 })],
        { loud: -25 },
    ),
    AUDIO_ROTATE: touch([hiss(0.24, [900, 2600, 1200], { width: 2, flutter: [26, 0.8], shape: [0, 1, 0.6, 0] }), wood(900, 0.2, 0.4)]),
    AUDIO_CLOCK: touch([struck("wood", 0.05, 1500), struck("wood", 0.06, 1120, { at: 0.24, level: 0.7 })], { loud: -26 }),

    AUDIO_PAPER: move([...paper(0.34), wood(520, 0.3, 0.4)]),
    AUDIO_BOOK: move([...paper(0.3), ...paper(0.22, 0.2, 0.7), thump(0.12, 190, 110, { at: 0.36, level: 0.6 })]),
    AUDIO_HUA: move([gust(0.34, 600, 3000), wood(500, 0.3, 0.5)]),
    AUDIO_OPEN: move([...paper(0.2, 0, 0.6), struck("wood", 0.14, 430, { at: 0.14 }), struck("wood", 0.12, 640, { at: 0.2, level: 0.6 })]),
    AUDIO_OPEN_CHOOSE: move([gust(0.26, 700, 2600), wood(760, 0.2), wood(960, 0.26), wood(1140, 0.32)]),
    AUDIO_DONGDONG: move(drum([0, 0.17], [0.8, 1]), { loud: -22, room: [0.6, 0.25] }),

    // the door of each house
    AUDIO_OPEN_HERO: move(
        [
            gust(0.25, 700, 2600, 0, 0.5),
            metal(900, 0.14, 0.6),
            metal(1210, 0.2, 0.5),
            tune("zheng", "1+5+1'", 0.1, { at: 0.2, level: 0.7 }),
        ],
        { loud: -23 },
    ),
    AUDIO_OPEN_DEPOT: move([
        hiss(0.4, [210, 330, 260], { width: 6, flutter: [31, 0.8], shape: [0, 1, 0.7, 0] }),
        struck("wood", 0.2, 180, { at: 0.38 }),
        metal(1500, 0.4, 0.3),
    ]),
    AUDIO_OPEN_MALL: move(
        [grains(0.3, 40, [1600, 3000], { material: "coin" }), tune("yangqin", "5 1' 3'", 0.07, { at: 0.1, level: 0.7 })],
        { loud: -23 },
    ),
    AUDIO_OPEN_MANSION: move(
        [
            hiss(0.5, [150, 240, 190], { width: 5, flutter: [24, 0.7], shape: [0, 1, 0.8, 0] }),
            thump(0.3, 130, 70, { at: 0.46 }),
            struck("gong", 0.8, 420, { at: 0.46, level: 0.3 }),
        ],
        { loud: -23 },
    ),
    AUDIO_OPEN_MARKET: move(
        [
            tune("yangqin", "1' 3' 5' 3'", 0.06),
            wood(700, 0.1, 0.5),
            wood(860, 0.2, 0.5),
            grains(0.2, 20, [1600, 2900], { material: "coin", at: 0.15, level: 0.4 }),
        ],
        { loud: -23 },
    ),
    AUDIO_OPEN_PET: move([tune("xun", "5 1'", 0.09), grains(0.25, 50, [1200, 3800], { at: 0.1, level: 0.4 })], { loud: -24 }),
    AUDIO_OPEN_SHOP: move(
        [
            struck("bell", 0.7, 1700),
            struck("bell", 0.6, 2040, { at: 0.09, level: 0.7 }),
            grains(0.3, 40, [1600, 3000], { material: "coin", at: 0.12, level: 0.5 }),
        ],
        { loud: -24 },
    ),
    AUDIO_OPEN_TAVERN: move(
        [
            struck("glass", 0.35, 1500),
            struck("glass", 0.3, 1760, { at: 0.05 }),
            hiss(0.35, [500, 1100], { width: 4, flutter: [19, 0.8], shape: [0, 1, 0.8, 0], at: 0.12, level: 0.5 }),
        ],
        { loud: -24 },
    ),
    AUDIO_OPEN_WANTED: move([
        ...paper(0.28),
        struck("wood", 0.12, 330, { at: [0.28, 0.42] }),
        thump(0.12, 200, 110, { at: [0.28, 0.42], level: 0.7 }),
    ]),
    AUDIO_OPEN_BOX: move(
        [
            metal(1500, 0, 0.5),
            hiss(0.3, [260, 420, 380], { width: 6, flutter: [27, 0.8], shape: [0, 1, 0.7, 0], at: 0.06 }),
            sparkle(0.34, 0.6),
        ],
        { loud: -22 },
    ),

    AUDIO_PUT_ON: touch(
        [hiss(0.12, [900, 2000], { width: 1, shape: [0, 1, 0.3, 0], level: 0.7 }), metal(1050, 0.09), metal(1420, 0.13, 0.6)],
        { loud: -25, takes: 2 },
    ),
    AUDIO_GET_OFF: touch(
        [metal(1250, 0, 0.6), hiss(0.16, [2000, 800], { width: 1, shape: [0, 1, 0.4, 0], at: 0.03 }), wood(420, 0.15, 0.5)],
        { loud: -26 },
    ),
    AUDIO_GEM: touch([struck("glass", 0.4, 1976), wood(700, 0, 0.7), struck("glass", 0.5, 2637, { at: 0.07, level: 0.7 })], { loud: -25 }),
    AUDIO_BREAK: touch([grains(0.2, 60, [1500, 4200], { material: "glass" }), wood(500, 0, 0.8)], { loud: -25 }),
    AUDIO_DROP: touch(
        [
            struck("coin", 0.3, 2400),
            struck("coin", 0.25, 2850, { at: 0.08, level: 0.6 }),
            struck("coin", 0.2, 1930, { at: 0.13, level: 0.35 }),
        ],
        { takes: 3, loud: -26 },
    ),
    AUDIO_ADD_GOLD: news(
        [grains(0.6, 36, [1500, 2800], { material: "coin", shape: [1, 0.6, 0.2] }), grains(0.5, 80, [2000, 5000], { level: 0.2 })],
        { loud: -23 },
    ),
    AUDIO_WORD_SHOW: move(
        [gust(0.16, 800, 3000, 0, 0.6), thump(0.25, 190, 80, { at: 0.13 }), hiss(0.12, [2400, 700], { keep: "low", at: 0.13, level: 0.6 })],
        { loud: -21 },
    ),

    // the phone: the only thing here that was not made by hand
    AUDIO_PHONE_ON: move(
        [
            tone(0.11, 784, { partials: [0.3] }),
            tone(0.11, 1047, { partials: [0.3], at: 0.09 }),
            tone(0.35, 1568, { partials: [0.2], at: 0.18 }),
        ],
        { loud: -25 },
    ),
    AUDIO_PHONE_OFF: move([tone(0.11, 1047, { partials: [0.3] }), tone(0.3, 523, { partials: [0.3], at: 0.1 })], { loud: -26 }),
    AUDIO_APP_OPEN: touch([tone(0.13, [620, 1240], { partials: [0.2], shape: [0, 1, 0.6, 0] })], { loud: -27 }),
    AUDIO_CALL0: touch([tone(0.12, 770, { shape: [1, 1, 0] }), tone(0.12, 1336, { shape: [1, 1, 0] })], { loud: -27 }),
    AUDIO_CALL1: move([tone(1, 440, { shape: [1, 1, 1, 1, 1, 1, 0] }), tone(1, 480, { shape: [1, 1, 1, 1, 1, 1, 0] })], {
        loud: -26,
        room: undefined,
    }),
    AUDIO_CALL2: move([tone(0.3, 425, { at: [0, 0.6, 1.2], partials: [0.2], shape: [1, 1, 1, 1, 1, 0] })], { loud: -26, room: undefined }),
};
