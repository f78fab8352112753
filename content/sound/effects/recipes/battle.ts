import { grains, hiss, struck, thump, tone, voice } from "../../elements";
import { blow, cry, type Effects, spell } from "../Effect";
import { burst, clang, flames, gust, ice, punch, slash, splash, stones, thunder } from "../pieces";

/** What every fight is full of: blows, shots, cries and bursts. */
export const BATTLE: Effects = {
    HIT_SWORD: blow([...slash(0.12), ...clang(0.06, 1, 0.28), thump(0.12, 230, 110, { at: 0.06, level: 0.5 })]),
    HIT_PUNCH: blow(punch()),
    HIT_CLAW: blow([hiss(0.07, [2200, 4400, 1800], { at: [0, 0.04, 0.08], level: [0.7, 0.8, 1] }), ...punch(0.05, 1.2)]),
    HIT_MAGIC: blow([
        tone(0.25, [1400, 500], { partials: [0.4, 0.2], vibrato: [31, 0.06] }),
        thump(0.2, 260, 90, { level: 0.8 }),
        hiss(0.16, [3500, 900], { level: 0.4 }),
    ]),
    HIT_STONE: blow([
        struck("stone", 0.14, 300),
        thump(0.25, 180, 62),
        hiss(0.1, [1800, 400], { keep: "low", level: 0.6 }),
        grains(0.25, 40, [400, 1500], { material: "stone", at: 0.05, level: 0.3 }),
    ]),
    HIT_FIRE: blow([...flames(0.4), thump(0.2, 190, 70, { level: 0.7 })], { takes: 3 }),
    HIT_FIREBALL: blow([...burst(0.6), ...flames(0.5, 0.03)], { takes: 2, loud: -21 }),
    HIT_ICE: blow([...ice(), thump(0.14, 260, 120, { level: 0.5 })], { takes: 3 }),
    HIT_THUNDER: blow([...thunder(0.5), tone(0.12, [2400, 300], { partials: [0.6, 0.5, 0.4], level: 0.3 })], { takes: 3, loud: -21 }),
    HIT_BREAK: blow(
        [grains(0.4, 50, [700, 3200], { material: "glass", shape: [1, 0.5, 0.1] }), struck("stone", 0.14, 420), thump(0.2, 220, 80)],
        { takes: 3, loud: -21 },
    ),

    DEAD_MAN: cry([
        voice("a", 0.26, [200, 170, 110], { rough: 0.04, breath: 0.6, level: 0.6 }),
        thump(0.2, 170, 75, { at: 0.2 }),
        hiss(0.1, [1500, 500], { keep: "low", at: 0.2, level: 0.5 }),
    ]),
    DEAD_WOMAN: cry([
        voice("a", 0.26, [370, 390, 260], { size: 0.85, breath: 0.5, level: 0.6 }),
        thump(0.16, 180, 85, { at: 0.2, level: 0.8 }),
        hiss(0.1, [1700, 600], { keep: "low", at: 0.2, level: 0.5 }),
    ]),
    DEAD_BEAST: cry([
        voice("o", 0.5, [230, 290, 120], { size: 1.2, rough: 0.14, breath: 0.7, flutter: [29, 0.4] }),
        thump(0.25, 120, 55, { at: 0.36, level: 0.6 }),
    ]),
    DEAD_BONES: cry([
        struck("wood", 0.08, 950, { at: [0, 0.05, 0.09, 0.16, 0.22, 0.31], level: [1, 0.8, 0.9, 0.7, 0.5, 0.4] }),
        thump(0.12, 170, 90, { level: 0.4 }),
    ]),
    DEAD_GHOST: cry([
        voice("u", 0.8, [420, 520, 260], { size: 0.9, breath: 0.8, vibrato: [6, 0.05], shape: [0, 1, 0.6, 0.2, 0] }),
        hiss(0.7, [900, 2400], { width: 4, shape: [0, 1, 0], level: 0.3 }),
    ]),
    DEAD_BUILDING: cry(
        [hiss(0.3, [220, 380], { width: 7, flutter: [25, 0.9], shape: [0.5, 1], level: 0.6 }), ...burst(1, 0.15), ...stones(0.8, 0.2)],
        { loud: -20, takes: 2 },
    ),

    SKILL_ARROW: blow(
        [
            tone(0.14, [175, 150], { partials: [0.7, 0.5, 0.35, 0.25] }),
            hiss(0.02, 1500, { level: 0.8 }),
            hiss(0.22, [4200, 1600], { width: 4, flutter: [42, 0.4], shape: [0, 1, 0.4, 0], at: 0.02, level: 0.8 }),
        ],
        { loud: -25 },
    ),
    SKILL_THROW: blow(
        [hiss(0.26, [600, 1900, 700], { width: 2.5, flutter: [22, 0.7], shape: [0, 1, 0.6, 0] }), thump(0.08, 190, 120, { level: 0.3 })],
        { loud: -25, takes: 3 },
    ),
    SKILL_FAN: blow([gust(0.34, 500, 1700), hiss(0.3, [2500, 3800], { width: 2, flutter: [30, 0.7], shape: [0, 1, 0], level: 0.3 })], {
        loud: -24,
        takes: 3,
    }),
    SKILL_BURN: blow([gust(0.2, 500, 1800, 0, 0.5), ...flames(0.7, 0.05)], { loud: -23, takes: 2 }),
    SKILL_BOOM0: blow(burst(0.55), { takes: 3, loud: -22 }),

    SKILL_BOOM1: spell(burst(1), { takes: 2, drive: 1.7 }),
    SKILL_BOOM2: spell([...burst(1.7), ...burst(0.8, 0.12)], { drive: 2, loud: -17 }),
    SKILL_BOOM_LEI: spell([...thunder(1.4), ...burst(1.1, 0.05)], { drive: 1.7, loud: -18 }),
    SKILL_BOOM_WATER: spell([...splash(1), thump(0.5, 170, 48), ...splash(0.6, 0.18)]),
    SKILL_BREAK: spell(
        [
            grains(0.6, 60, [900, 4000], { material: "glass", shape: [1, 0.6, 0.2] }),
            thump(0.3, 260, 80),
            hiss(0.2, [5000, 1500], { level: 0.5 }),
        ],
        { loud: -20 },
    ),
    SKILL_KILL: spell(
        [
            ...slash(0.2, 0, 1.2),
            ...clang(0.14, 0.8, 0.7),
            thump(0.5, 190, 48, { at: 0.14 }),
            hiss(0.25, [3000, 500], { keep: "low", at: 0.14, level: 0.6 }),
        ],
        { takes: 2 },
    ),
    SKILL_RUSH: spell([gust(0.45, 400, 2200), thump(0.1, 150, 75, { at: [0.05, 0.15, 0.25, 0.35], level: [0.5, 0.7, 0.8, 1] })], {
        loud: -21,
        takes: 2,
    }),
    SKILL_RUSH_WIND: spell([gust(0.3, 700, 3600), ...punch(0.2, 0.9)], { loud: -21, takes: 2 }),
    SKILL_WIND: spell(
        [
            hiss(1.3, [300, 1100, 600, 1500, 350], { width: 2.2, shape: [0, 0.8, 0.7, 1, 0] }),
            hiss(1.1, [900, 2600, 1200], { width: 4, shape: [0, 1, 0], level: 0.35, at: 0.1 }),
        ],
        { loud: -21 },
    ),
    SKILL_FIRE_OUT: spell([thump(0.4, 170, 50, { level: 0.8 }), ...flames(1), gust(0.3, 400, 2400, 0, 0.6)], { loud: -20 }),
    SKILL_STONE_OUT: spell(
        [thump(0.5, 110, 45), ...stones(0.8), hiss(0.5, [300, 1400], { keep: "low", level: 0.6, shape: [0, 1, 0.3, 0] })],
        { loud: -20 },
    ),
    SKILL_DI_CI: spell(
        [
            struck("stone", 0.12, 350, { at: [0, 0.08, 0.16] }),
            ...slash(0.16, 0.02, 1.3),
            thump(0.3, 190, 70, { at: [0, 0.08, 0.16], level: [0.7, 0.8, 1] }),
        ],
        { loud: -21 },
    ),
};
