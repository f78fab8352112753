/*
 * Describes skill sounds as data: an entry of SPELLS hands spell a list of sound elements and a
 * few mixing options, and no samples are made here. Pieces that are spread give several elements,
 * while roar, gust, halo, crowd and sparkle stand as one; an element's place on the timeline comes
 * from its start times, not from its position in the list. The take in record.ts later mixes such
 * a list and brings the whole to one loudness, so the levels inside a recipe matter only relative
 * to each other, and scaling them all alike changes nothing. Where `takes` is above 1, the recipe
 * is rendered that many times.
 */
import { grains, hiss, struck, thump, tone, tune, voice } from "../../elements";
import { type Effects, spell } from "../Effect";
import {
    burst,
    clang,
    crowd,
    drum,
    flames,
    gust,
    halo,
    hooves,
    ice,
    punch,
    roar,
    slash,
    sparkle,
    splash,
    stones,
    thunder,
} from "../pieces";

/**
 * Hoofbeat times in seconds: two groups of three, 0.1 apart within a group, the second group
 * starting 0.42 after the first, which leaves a longer gap of 0.22 between 0.2 and 0.42.
 * SKILL_BEN_XI continues the pattern by hand with a third group at 0.84, 0.94 and 1.04, that is 2
 * * 0.42 plus 0, 0.1 and 0.2. A change to the rhythm here must therefore be carried over to those
 * three numbers. SKILL_HUO_NIU uses the same list for its two groups, so its beat changes too.
 */
const GALLOP = [0, 0.1, 0.2, 0.42, 0.52, 0.62];

/**
 * Kept in a constant because two keys of SPELLS, one with an underscore after SKILL and one with a
 * hyphen, must give the same sound; both hold this very object, so an edit reaches both. The noise
 * and the wood share the starts 0.42 and 0.5, so they fuse into two hits 0.08 apart; move both
 * lists together or the hits split into separate clicks. The wood lasts 0.08, so its last stroke
 * ends at 0.5 + 0.08 = 0.58.
 */
const qiongQi = spell(
    [roar(0.7, 105), hiss(0.06, 2600, { at: [0.42, 0.5] }), struck("wood", 0.08, 380, { at: [0.42, 0.5] }), ...punch(0.5)],
    { loud: -20 },
);

/** Skills that have a sound of their own. */
export const SPELLS: Effects = {
    SKILL_BUFF: spell([tune("zheng", "1 3 5 1'", 0.04), halo(0.7, 523, 0.1), gust(0.35, 700, 2400, 0, 0.3)], { loud: -23, takes: 2 }),
    SKILL_BUFF_GOLD: spell(
        [
            tune("zheng", "1 3 5 1' 3' 5'", 0.04),
            struck("bell", 0.9, 1047, { at: 0.22, level: 0.6 }),
            halo(0.9, 784, 0.15),
            sparkle(0.25, 0.4),
        ],
        { loud: -21 },
    ),
    SKILL_CURE: spell(
        [tune("harp", "1 3 5 1' 3'", 0.055), tune("glockenspiel", ". . 5 1' 3'", 0.06, { level: 0.35 }), halo(0.9, 659, 0.15, 0.3)],
        { loud: -23, takes: 2 },
    ),
    SKILL_RELEASE: spell(
        [gust(0.3, 500, 2600, 0, 0.7), struck("gong", 0.6, 520, { at: 0.12, level: 0.5 }), thump(0.3, 190, 70, { at: 0.12 })],
        { loud: -22, takes: 2 },
    ),
    SKILL_BING_FU: spell(
        [tune("horns", "5, 1 5", 0.11, { hold: 0.16 }), ...drum([0, 0.11, 0.22], [0.5, 0.6, 1]), crowd("a", 0.6, 0.26, 0.6)],
        { loud: -20 },
    ),
    SKILL_CALL: spell([voice("u", 0.8, [300, 420, 240], { breath: 1, shape: [0, 1, 0] }), gust(0.7, 300, 1500), ...drum(0.5, 0.8)], {
        loud: -20,
    }),
    SKILL_FEN_SHEN: spell(
        [gust(0.18, 900, 3000), gust(0.18, 1100, 3400, 0.11, 0.8), gust(0.2, 1300, 3800, 0.22, 0.7), halo(0.6, 587, 0.1, 0.3)],
        { loud: -22 },
    ),
    SKILL_BONE_SHOW: spell(
        [
            stones(0.5)[0],
            struck("wood", 0.08, 900, { at: [0.2, 0.27, 0.33, 0.42, 0.5], level: [0.6, 0.7, 0.9, 0.8, 1] }),
            voice("u", 0.7, [180, 260], { breath: 0.9, shape: [0, 1, 0], level: 0.4 }),
        ],
        { loud: -22 },
    ),

    // shouts and beasts
    SKILL_NU_HOU: spell([
        voice("a", 0.9, [150, 235, 215, 120], { rough: 0.09, breath: 0.6, size: 1.15 }),
        thump(0.5, 140, 50, { at: 0.1, level: 0.7 }),
        gust(0.7, 300, 1200, 0.1, 0.5),
    ]),
    SKILL_ELAI: spell(
        [
            roar(1.1, 88),
            voice("a", 0.9, [130, 190, 110], { rough: 0.1, breath: 0.7, size: 1.2, level: 0.8 }),
            thump(0.7, 130, 42, { at: 0.15 }),
        ],
        { loud: -18 },
    ),
    SKILL_TIGER: spell([roar(1.1, 108), ...hooves([0.5, 0.62, 0.8, 0.92]), gust(0.8, 300, 1500, 0.3, 0.5)]),
    SKILL_BAI_HU: spell([roar(1, 118), roar(0.8, 150, 0.1, 0.5), halo(0.9, 330, 0.2, 0.3)]),
    SKILL_DRAGON: spell([
        roar(1, 140, 0, 0.7),
        ...splash(1.1, 0.1),
        tone(0.9, [220, 420, 180], { partials: [0.5, 0.3], vibrato: [7, 0.05], shape: [0, 1, 0], level: 0.4 }),
    ]),
    SKILL_QIN_LONG: spell([
        tone(1.1, [180, 390, 240], { partials: [0.6, 0.4, 0.25], vibrato: [6, 0.06], shape: [0, 1, 0.6, 0] }),
        gust(1.1, 500, 2600, 0, 0.9),
        roar(0.8, 150, 0.15, 0.4),
    ]),
    SKILL_ZHU_QUE: spell([
        voice("beak", 0.6, [1500, 2300, 1500], { breath: 0.3, flutter: [50, 0.3] }),
        ...flames(1, 0.2),
        struck("bell", 0.9, 659, { at: 0.3, level: 0.4 }),
    ]),
    SKILL_XUAN_WU: spell([thump(0.8, 110, 38), ...thunder(1.1), struck("stone", 0.2, 190, { level: 0.7 })], { loud: -18 }),
    SKILL_QI_LIN: spell(
        [
            struck("bell", 1.3, 523),
            struck("bell", 1.2, 784, { at: 0.1, level: 0.7 }),
            halo(1.1, 1047, 0.1, 0.4),
            ...hooves([0, 0.12]),
            sparkle(0.2, 0.3),
        ],
        { loud: -20 },
    ),
    SKILL_BAI_ZE: spell(
        [
            hiss(1.2, [700, 1800, 1000, 2200], { width: 2.5, shape: [0, 1, 0.7, 1, 0] }),
            tune("xiao", "5 6 1'", 0.14, { hold: 0.2, level: 0.6 }),
        ],
        { loud: -21 },
    ),
    SKILL_QIONG_QI: qiongQi,
    "SKILL-QIONG_QI": qiongQi,
    SKILL_TOAD: spell(
        [voice("o", 0.2, [130, 190], { size: 1.1, flutter: [44, 0.9], breath: 0.1 }), thump(0.1, 220, 130, { at: 0.16, level: 0.5 })],
        { loud: -23, takes: 3 },
    ),
    SKILL_HUO_NIU: spell([voice("o", 0.9, [105, 150, 92], { size: 1.35, rough: 0.08 }), ...hooves(GALLOP, 0.1), ...flames(0.9, 0.1)]),
    SKILL_HUO_NIU_ZHEN: spell([
        ...hooves([0, 0.07, 0.13, 0.22, 0.3, 0.36, 0.45, 0.52, 0.6, 0.67, 0.75, 0.84, 0.9]),
        ...flames(1.3),
        thump(1.2, 60, 45, { level: 0.6 }),
    ]),
    SKILL_BEN_XI: spell([...hooves([...GALLOP, 0.84, 0.94, 1.04]), crowd("a", 1, 0.1, 0.7), gust(1, 400, 1800, 0.1, 0.4)]),

    // blades and bows
    SKILL_WIELD: spell(
        [
            gust(0.35, 200, 900, 0, 0.5),
            ...slash(0.3, 0.2, 0.75),
            ...clang(0.38, 0.6, 1),
            thump(0.6, 190, 46, { at: 0.38 }),
            tone(0.7, [240, 480, 300], { partials: [0.5, 0.3], at: 0.4, shape: [0, 1, 0], level: 0.3 }),
        ],
        { loud: -18 },
    ),
    SKILL_HENG_SAO: spell([...slash(0.24), ...slash(0.24, 0.16, 1.15), ...slash(0.3, 0.32, 0.9)], { loud: -21 }),
    SKILL_RI_YUE_ZHAN: spell([
        ...slash(0.4, 0, 0.9),
        ...slash(0.4, 0.12, 1.2),
        struck("bell", 0.9, 880, { at: 0.1, level: 0.4 }),
        struck("bell", 0.9, 587, { at: 0.22, level: 0.4 }),
    ]),
    SKILL_SHA_SHEN_ZHI_LIAN: spell(
        [
            ...slash(0.5, 0, 0.6),
            ...slash(0.5, 0.22, 0.7),
            ...slash(0.6, 0.44, 0.55),
            roar(1, 80, 0, 0.5),
            struck("steel", 0.9, 330, { at: 0.5, level: 0.4 }),
        ],
        { loud: -18 },
    ),
    SKILL_LUE_DI_JI_REN: spell(
        [
            ...slash(0.18, 0, 1.3),
            ...slash(0.18, 0.09, 1.5),
            ...slash(0.18, 0.18, 1.2),
            ...slash(0.22, 0.27, 1.4),
            hiss(0.5, [700, 300], { keep: "low", level: 0.4 }),
        ],
        { loud: -21 },
    ),
    SKILL_GE_LIE: spell([...slash(0.16, 0, 1.2), struck("steel", 0.5, 1400, { at: 0.08, level: 0.25 })], { loud: -23, takes: 3 }),
    SKILL_YIN_QIANG_JI: spell(
        [...slash(0.18, 0, 1.3), struck("steel", 0.6, 980, { at: 0.1, level: 0.5 }), ...punch(0.11), sparkle(0.12, 0.2)],
        { loud: -21, takes: 2 },
    ),
    SKILL_LUAN_YUN_NU: spell(
        [
            struck("wood", 0.06, 520, { at: [0, 0.05, 0.1, 0.15, 0.2] }),
            hiss(0.12, [4200, 1800], { width: 3, at: [0.01, 0.06, 0.11, 0.16, 0.21], level: 0.8 }),
        ],
        { loud: -23, takes: 3 },
    ),

    // the elements
    SKILL_HUO_YU: spell([gust(0.5, 2200, 600, 0, 0.5), ...flames(1, 0.1), ...burst(0.4, 0.3), ...burst(0.4, 0.52)], { loud: -20 }),
    SKILL_YU_SHUI_SHU: spell(splash(0.9), { loud: -21 }),
    SKILL_WATER_WIND: spell([
        ...splash(1.4),
        hiss(1.4, [400, 1300, 600], { width: 2.5, shape: [0, 1, 0.6, 0], level: 0.7 }),
        halo(1.2, 392, 0.2, 0.3),
    ]),
    SKILL_MING_JING_ZHI_SHUI: spell(
        [
            struck("glass", 0.9, 1047, { at: [0, 0.28, 0.66] }),
            struck("glass", 0.9, 1568, { at: [0.14, 0.5], level: 0.7 }),
            tune("xiao", "3'", 0.9, { level: 0.35 }),
            hiss(1.2, 2600, { width: 1, shape: [0, 1, 0], level: 0.12 }),
        ],
        { loud: -22 },
    ),
    SKILL_MU_YU_CHUN_FENG: spell(
        [
            tune("harp", "5 6 1' 2' 3' 5'", 0.08),
            hiss(1.3, [1800, 3200, 2200], { width: 0.9, shape: [0, 1, 0.7, 0], level: 0.25 }),
            tune("dizi", "5 6", 0.3, { at: 0.2, hold: 0.4, level: 0.4 }),
        ],
        { loud: -22 },
    ),
    SKILL_TIAN_HAN_DI_DONG: spell([
        hiss(1.5, [500, 1700, 800, 1300], { width: 3, shape: [0, 1, 0.7, 0] }),
        ...ice(0.2),
        ...ice(0.5, 0.8),
        thump(0.6, 150, 50, { at: 0.5, level: 0.6 }),
    ]),
    SKILL_CQZY: spell([
        tone(1.4, [110, 82], { partials: [0.7, 0.5, 0.4], vibrato: [5, 0.02], shape: [0, 1, 0.8, 0] }),
        tune("choir", "6,+1+#4", 1, { level: 0.7 }),
        ...thunder(0.9, 0.6),
    ]),
    SKILL_YUE_SHI: spell([tone(0.6, [330, 110], { partials: [0.5, 0.4], vibrato: [8, 0.04], shape: [0, 1, 0] }), ...punch(0.3, 0.8)], {
        loud: -23,
        takes: 2,
    }),
    SKILL_JING_JI: spell(
        [
            hiss(0.6, [300, 900, 500], { width: 5, flutter: [[14, 36], 0.9], shape: [0, 1, 0.8, 0] }),
            struck("wood", 0.07, 620, { at: [0.15, 0.24, 0.31, 0.43, 0.5], level: 0.6 }),
            gust(0.5, 600, 1800, 0, 0.3),
        ],
        { loud: -21 },
    ),
    SKILL_ZUAN_GU: spell(
        [
            hiss(0.9, [600, 1500, 900], { width: 4, flutter: [13, 0.8], shape: [0, 1, 0.6, 0] }),
            voice("u", 0.9, [150, 95], { breath: 0.8, level: 0.6 }),
            grains(0.7, 40, [300, 900], { material: "glass", at: 0.1, level: 0.4 }),
        ],
        { loud: -21 },
    ),
    SKILL_POSION_SMOKE: spell(
        [hiss(1.1, [2600, 900, 500], { width: 0.8, shape: [0, 1, 0.6, 0.3, 0] }), struck("bell", 0.9, 440, { level: 0.2 })],
        { loud: -23 },
    ),

    // charms, drums, strings
    SKILL_XIANG_MO_ZHEN: spell([
        struck("bell", 1.6, 196),
        struck("bell", 1.4, 294, { at: 0.3, level: 0.8 }),
        tune("choir", "1+5+1'", 1, { level: 0.6 }),
        thump(0.4, 150, 55, { at: [0, 0.3, 0.6], level: 0.8 }),
    ]),
    SKILL_ZHAN_GU_TAO_TIAN: spell([...drum([0, 0.3, 0.6], [0.9, 0.9, 1]), ...burst(0.7, 0.6), crowd("a", 0.7, 0.62, 0.5)], { loud: -18 }),
    SKILL_YIN_ZHI_YIN: spell(
        [
            tune("zheng", "3 5 6 1' 3' 6'", 0.075),
            tune("zheng", "6,+3+6", 0.2, { at: 0.5 }),
            tone(0.9, [880, 870], { vibrato: [7, 0.03], at: 0.5, shape: [0, 1, 0], level: 0.2 }),
        ],
        { loud: -21 },
    ),
    SKILL_DRINK: spell(
        [
            voice("o", 0.09, [160, 230], { size: 0.9, at: [0, 0.2, 0.4], breath: 0.3 }),
            hiss(0.08, [500, 1300], { width: 4, at: [0.04, 0.24, 0.44], level: 0.8 }),
            voice("a", 0.4, [170, 130], { at: 0.68, breath: 1, level: 0.7 }),
        ],
        { loud: -22, wide: false },
    ),
    SKILL_GIRL_SMILE: spell(
        [
            voice("i", 0.11, [620, 540], { size: 0.78, breath: 0.3, at: [0, 0.14, 0.28, 0.43, 0.59], level: [0.8, 1, 0.9, 0.7, 0.5] }),
            sparkle(0.1, 0.25),
        ],
        { loud: -23, wide: false },
    ),
};
