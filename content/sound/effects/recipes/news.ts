import { grains, hiss, struck, thump, tone, tune, voice } from "../../elements";
import { type Effects, great, move, news } from "../Effect";
import { burst, crowd, drum, gust, halo, roar, slash, sparkle } from "../pieces";

/** Good and bad news, from a coin to a victory. All tunes are of one key. */
export const NEWS: Effects = {
    AUDIO_REWARD: news([tune("yangqin", "3' 5' 1''", 0.06), grains(0.25, 22, [1600, 2900], { material: "coin", at: 0.05, level: 0.35 })], {
        loud: -24,
        takes: 2,
    }),
    AUDIO_REWARD_FUNC: news([
        tune("zheng", "5 6 1' 2' 3' 5'", 0.05),
        tune("yangqin", "1'+3'+5'", 0.1, { at: 0.32 }),
        sparkle(0.34, 0.5),
        ...drum(0.32, 0.5),
    ]),
    AUDIO_REWARD_BIG: news([
        tune("zheng", "1 2 3 5 6 1' 2' 3' 5' 6'", 0.035),
        tune("horns", "1+5+1'", 0.6, { at: 0.36, level: 0.7 }),
        tune("yangqin", "1'+3'+5' . 3'+5'+1''", 0.12, { at: 0.36 }),
        grains(0.7, 34, [1500, 2800], { material: "coin", at: 0.4, level: 0.4, shape: [1, 0.6, 0.2] }),
        ...drum(0.36, 0.7),
    ]),
    AUDIO_STAR: news(
        [
            struck("bell", 0.9, 1568),
            struck("bell", 1, 2093, { at: 0.08 }),
            sparkle(0.1, 0.5),
            hiss(0.4, [3000, 8000], { width: 3, shape: [0, 1, 0], level: 0.1 }),
        ],
        { loud: -23 },
    ),
    AUDIO_STAR_SUCCESS: news([tune("glockenspiel", "1 3 5", 0.06), struck("bell", 0.7, 2093, { at: 0.16, level: 0.5 })], { loud: -24 }),
    AUDIO_STAR_FAIL: news([tune("pizzicato", "5 #4 4", 0.1), struck("wood", 0.12, 260, { at: 0.3, level: 0.6 })], { loud: -24 }),
    AUDIO_SUCCESS: news([
        tune("yangqin", "5 1' 2' 5'", 0.07),
        tune("dizi", ". . . 5'", 0.07, { hold: 0.35, level: 0.5 }),
        ...drum(0.2, 0.4),
    ]),
    AUDIO_FAIL: news([
        tune("bassoon", "5 4 3 1", 0.13, { hold: 0.11 }),
        thump(0.3, 150, 70, { at: 0.42, level: 0.8 }),
        hiss(0.2, [1200, 400], { keep: "low", at: 0.42, level: 0.5 }),
    ]),
    AUDIO_LOST: news([tune("sanxian", "3 2 1 6,", 0.11), struck("wood", 0.12, 260, { at: 0.4, level: 0.4 })], { loud: -22 }),
    AUDIO_REFRESH: news([tune("zheng", "1 3 5 1' 3'", 0.045), sparkle(0.18, 0.6)], { loud: -23 }),
    AUDIO_ACHIEVE: news(
        [struck("gong", 1, 560, { level: 0.4 }), tune("yangqin", "1' 1' 5'", 0.09), tune("glockenspiel", ". . 5", 0.09, { level: 0.5 })],
        { loud: -22 },
    ),
    AUDIO_LEVELUP: great(
        [
            tune("zheng", "1 2 3 5 6 1' 2' 3' 5' 6' 1''", 0.036),
            tune("horns", "5+1'+3'", 0.8, { at: 0.42, level: 0.7 }),
            tune("suona", "5 1' 3' 5'", 0.09, { at: 0.42, hold: 0.1, level: 0.5 }),
            tune("glockenspiel", "1' 5 1' 3'", 0.12, { at: 0.44, level: 0.4 }),
            ...drum([0.42, 0.66, 0.78], [1, 0.5, 0.7]),
        ],
        { loud: -19 },
    ),
    AUDIO_WIN_TWEEN: news(
        [
            gust(0.4, 500, 2600, 0, 0.5),
            tune("horns", "1+5 5+1'", 0.16, { at: 0.16, hold: 0.3 }),
            struck("gong", 1, 480, { at: 0.32, level: 0.4 }),
            ...drum([0.16, 0.32], [0.6, 1]),
        ],
        { loud: -20 },
    ),
    AUDIO_MODE: news(
        [
            ...drum([0, 0.1, 0.2, 0.3], [0.4, 0.5, 0.7, 1]),
            tune("horns", "5+1'+5'", 0.6, { at: 0.3 }),
            struck("gong", 1.1, 360, { at: 0.3, level: 0.5 }),
        ],
        { loud: -19 },
    ),
    AUDIO_QIAN_SHOW: move(
        [
            struck("wood", 0.1, 1150),
            struck("wood", 0.09, 1420, { at: 0.07, level: 0.6 }),
            struck("wood", 0.08, 1250, { at: 0.12, level: 0.4 }),
        ],
        { takes: 3 },
    ),
    AUDIO_DIVINE_EFFECT: news(
        [
            hiss(0.9, [1200, 3200, 5200], { width: 2.5, shape: [0, 0.5, 1, 0], flutter: [11, 0.5], level: 0.4 }),
            halo(1.2, 784),
            halo(1.2, 1175, 0.15, 0.4),
            sparkle(0.4, 0.4),
        ],
        { loud: -22 },
    ),

    AUDIO_WIN_MISSION: great([
        tune("horns", "5 5 6 1' . . 6 1' 2' . 3' 5' 5' 5' 5'", 0.19, { hold: 0.26 }),
        tune("trumpets", ". . . 1' . . 6 1' 2' . 3' 5'", 0.19, { hold: 0.3, level: 0.5 }),
        tune("suona", ". . . . . . . . 2' . 3' 5'", 0.19, { hold: 0.4, level: 0.45 }),
        tune("strings", "1+5+1'+3'", 1.3, { at: 2.1, level: 0.7 }),
        ...drum([0, 0.19, 0.38, 0.57, 1.14, 1.33, 1.52, 1.9, 2, 2.09], [0.5, 0.4, 0.5, 1, 0.5, 0.6, 0.9, 0.5, 0.6, 1]),
        hiss(1.4, [7000, 3500], { width: 0.6, at: 2.09, level: 0.25 }),
        tune("zheng", "1 2 3 5 6 1' 2' 3' 5' 6'", 0.03, { at: 1.8, level: 0.4 }),
    ]),
    AUDIO_LOSE: great(
        [
            tune("cello", "6 5 3 6,", 0.6, { hold: 0.62 }),
            tune("xiao", "6' 5' 3' 6", 0.6, { hold: 0.62, level: 0.5 }),
            tune("strings", "6,+3+1'", 1.6, { at: 1.75, level: 0.5 }),
            ...drum([1.8, 2.7], [0.9, 0.5]),
        ],
        { loud: -20 },
    ),
    AUDIO_CHEER: great(
        [crowd("e", 1.3), crowd("a", 1.2, 0.5, 0.8), grains(1.6, 60, [900, 2600], { at: 0.2, level: 0.4, shape: [0, 1, 0.8, 0] })],
        { loud: -20 },
    ),
    AUDIO_READY_BATTLE: great(
        [
            ...drum([0, 0.28, 0.56, 0.7, 0.84], [0.8, 0.8, 0.6, 0.8, 1]),
            tune("horns", "6,+3 6,+3 6+3'", 0.28, { at: 0.28, hold: 0.3 }),
            struck("gong", 1.2, 300, { at: 0.84, level: 0.5 }),
            crowd("a", 0.8, 0.84, 0.5),
        ],
        { loud: -18 },
    ),
    AUDIO_PUT_FINISH: news(
        [
            ...drum(0, 0.8),
            struck("wood", 0.16, 300),
            tune("horns", "1+5", 0.25, { at: 0.06, level: 0.6 }),
            struck("steel", 0.4, 1050, { at: 0.05, level: 0.3 }),
        ],
        { loud: -22 },
    ),
    AUDIO_BOSS_DEAD: great([roar(1.3, 92, 0, 0.8), ...burst(1.5, 0.7), struck("gong", 2, 210, { at: 0.7, level: 0.6 })]),
    AUDIO_SERBOSS: great(
        [
            roar(2, 64),
            roar(1.7, 97, 0.12, 0.6),
            thump(1.2, 90, 40, { at: 0.2, level: 0.7 }),
            hiss(1.8, [300, 900, 200], { keep: "low", level: 0.4, shape: [0, 1, 0.5, 0] }),
        ],
        { drive: 1.6 },
    ),
    AUDIO_DANGER: great(
        [
            struck("bell", 0.9, 392, { at: [0, 0.32, 0.64], level: [1, 0.8, 1] }),
            tune("trombones", "6+1' 6+b7", 0.32, { hold: 0.3, level: 0.7 }),
            ...drum([0, 0.32, 0.64], 0.7),
        ],
        { loud: -20 },
    ),
    AUDIO_BUGLE: great(
        [
            tune("horns", "1 5", 0.28, { hold: 0.32 }),
            tune("horns", "5+5,", 1, { at: 0.56, hold: 1.1 }),
            tune("trombones", "1", 1, { at: 0.56, hold: 1.1, level: 0.5 }),
        ],
        { loud: -20 },
    ),

    // the television and what came through it
    AUDIO_PROLOGUE: news(
        [
            tune("xylophone", "1' 3' 5' 3' 1' 3' 5' . 6' 5' 3' 5' 1'' . . .", 0.14),
            tune("tuba", "1 . 5, . 1 . 5, . 4 . 5 . 1 . . .", 0.14, { level: 0.7 }),
            voice("e", 0.16, [190, 240, 180], { at: [2.5, 2.7, 2.86, 3.1, 3.3, 3.62, 3.8, 4, 4.16, 4.4], level: 0.6 }),
            voice("o", 0.2, [170, 150], { at: [2.6, 2.98, 3.46, 3.9, 4.28], level: 0.6 }),
            crowd("a", 0.9, 4.6, 0.6),
            hiss(5.8, 3400, { width: 0.5, level: 0.05, shape: [1, 1] }),
            struck("bell", 0.9, 1568, { at: 5, level: 0.4 }),
        ],
        { loud: -23, wide: false, room: [0.3, 0.2] },
    ),
    AUDIO_SPARK: move(
        [
            grains(0.35, 90, [1800, 7000], { shape: [1, 0.3, 0.8, 0.2, 0.6, 0] }),
            tone(0.3, 110, { partials: [0.8, 0.6, 0.5, 0.4, 0.3], shape: [1, 0, 0.8, 0, 0.5, 0], level: 0.35 }),
        ],
        { takes: 3, loud: -24 },
    ),
    AUDIO_TV_CLOSE: move(
        [
            thump(0.12, 220, 120),
            tone(0.5, [9000, 300], { shape: [0.6, 0.4, 0.1, 0], level: 0.2 }),
            hiss(0.35, [4000, 300], { keep: "low", level: 0.5 }),
        ],
        { loud: -24 },
    ),
    AUDIO_TRANS: great(
        [
            hiss(1.1, [400, 2000, 6500], { width: 1, shape: [0, 0.2, 0.5, 1, 0.3, 0], level: 0.7 }),
            halo(1.8, 523, 0.5, 0.6),
            halo(1.8, 784, 0.5, 0.5),
            halo(1.6, 1175, 0.6, 0.3),
            thump(0.8, 120, 50, { at: 0.75, level: 0.7 }),
        ],
        { loud: -20 },
    ),
    AUDIO_TRANS_CLOUD: move([gust(0.7, 260, 1100), gust(0.6, 500, 1700, 0.12, 0.5)], { loud: -25, room: [0.6, 0.2], wide: true }),
    AUDIO_DUEL_WIND: move(
        [
            hiss(2.6, [300, 700, 420, 900, 350], { width: 3, shape: [0, 0.8, 0.5, 1, 0.4, 0] }),
            hiss(2.4, [800, 1500, 1000, 1900], { width: 5, shape: [0, 0.5, 1, 0.6, 0], level: 0.3 }),
        ],
        { loud: -24, wide: true },
    ),
    AUDIO_WIND_COLD: move(
        [
            hiss(1.4, [500, 1300, 700, 1500, 600], { width: 4, shape: [0, 1, 0.6, 0.9, 0] }),
            grains(0.9, 18, [2200, 4600], { material: "glass", at: 0.2, level: 0.25 }),
        ],
        { loud: -24, wide: true },
    ),
    AUDIO_START_TRAIN: news([...drum([0, 0.14, 0.28], [0.6, 0.6, 1]), tune("horns", "5, 1", 0.14, { at: 0.14, hold: 0.2, level: 0.6 })], {
        loud: -23,
    }),
    AUDIO_DING: news([struck("bell", 1, 1320), struck("bell", 0.9, 1320, { at: 0.14, level: 0.6 })], { loud: -24 }),
    AUDIO_TRAIN_FOOTMAN: move(
        [voice("a", 0.32, [165, 215, 150], { crowd: 3, rough: 0.05 }), struck("steel", 0.2, 1150, { at: 0.1, level: 0.2 })],
        { takes: 3, loud: -24 },
    ),
    AUDIO_TRAIN_HORSEMAN: move(
        [
            voice("e", 0.95, [620, 1040, 960, 700, 420], {
                size: 0.75,
                rough: 0.035,
                breath: 0.45,
                vibrato: [
                    [9, 12.5],
                    [0, 0.05, 0.13, 0.15],
                ],
                shape: [0, 1, 0.9, 0.5, 0.2, 0],
            }),
            struck("wood", 0.06, 450, { at: [0.75, 0.86, 0.97], level: 0.35 }),
        ],
        { takes: 2, loud: -24 },
    ),
    AUDIO_FALL: move([tone(0.7, [1500, 420], { shape: [0, 0.6, 1, 0], partials: [0.15], level: 0.4 }), gust(0.7, 1800, 500, 0, 0.8)], {
        takes: 2,
        loud: -25,
    }),
    AUDIO_FOOT: move(
        [thump(0.08, 160, 90, { at: [0, 0.26, 0.52], level: [0.8, 1, 0.7] }), hiss(0.07, 1300, { at: [0, 0.26, 0.52], level: 0.6 })],
        { loud: -27 },
    ),
    AUDIO_GRASS: move(
        [
            hiss(0.3, [2600, 4600, 3000], { width: 0.8, flutter: [23, 0.8], shape: [0, 1, 0.5, 0.9, 0] }),
            grains(0.3, 60, [2500, 6500], { level: 0.3 }),
            ...slash(0.18, 0.1, 0.8),
        ],
        { takes: 2 },
    ),
};
