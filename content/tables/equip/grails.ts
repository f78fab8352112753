/*
 * Turns one list of grails into the tables for their stats, forging, levelling and washing. GRAILS
 * says what sets each grail apart, QUALITIES holds what grails of the same quality share, and
 * ROLLS describes the attributes by index. The tables are mapped from these constants while the
 * module loads, so the constants must stay above them. All tables have one row per grail under the
 * same id, except grail_level_arg, which has one row per attribute and applies to whatever grail
 * rolled it.
 */
import type { Grail_Level_Arg_Infor_VORow } from "../../../src/config/goods/Grail_Level_Arg_Infor_VO";
import type { Grail_Level_Infor_VORow } from "../../../src/config/goods/Grail_Level_Infor_VO";
import type { Grail_Make_Infor_VORow } from "../../../src/config/goods/Grail_Make_Infor_VO";
import type { Grail_Wash_Infor_VORow } from "../../../src/config/goods/Grail_Wash_Infor_VO";
import type { GrailInforVORow } from "../../../src/config/goods/GrailInforVO";
import { costs, goods, numbers } from "../cells";
import { MAIN, type Main } from "../units";

/**
 * The quality is a key of QUALITIES, so a new quality needs a row there first. The numbers in
 * `gives` are positions in ROLLS, 0 to 15; a higher one would make `rolls` throw while the module
 * loads.
 */
interface Grail {
    id: number;
    name: string;
    quality: 2 | 3 | 4 | 5;
    /** Main attribute of the heroes who can wear it; all if not given. */
    main?: Main;
    /** The attributes that it can get at random. */
    gives: number[];
    /** Grails that are consumed to forge it. */
    from?: number[];
}

/**
 * Grails for power can roll attribute 0, those for agility 1 and those for wit 2; grails for
 * everybody roll none of these three. Whatever `from` names has a lower quality than the result,
 * so forging can never run in a circle.
 */
const GRAILS: Grail[] = [
    { id: 1, name: "双股剑", quality: 2, gives: [3, 4, 8, 10, 15] },
    { id: 2, name: "虎牢门闩", quality: 2, gives: [3, 5, 6, 12] },
    { id: 3, name: "九节杖", quality: 2, gives: [3, 6, 11, 13] },
    { id: 4, name: "双铁戟", quality: 2, main: "power", gives: [0, 3, 4, 8, 10] },
    { id: 5, name: "孟德新书", quality: 2, main: "wit", gives: [2, 4, 6, 9, 11] },
    { id: 6, name: "赤兔蹄铁", quality: 2, main: "agility", gives: [1, 4, 7, 14, 15] },
    { id: 7, name: "太平要术", quality: 4, main: "wit", gives: [2, 4, 9, 11, 13], from: [11, 20] },
    { id: 8, name: "青釭剑", quality: 4, main: "agility", gives: [1, 4, 8, 10, 15], from: [6, 9] },
    { id: 9, name: "诸葛连弩", quality: 3, main: "agility", gives: [1, 4, 10, 14, 15], from: [6] },
    { id: 10, name: "古锭刀", quality: 4, main: "power", gives: [0, 3, 4, 10, 15], from: [4, 12] },
    { id: 11, name: "衣带诏", quality: 3, main: "wit", gives: [2, 3, 6, 11, 13], from: [5] },
    { id: 12, name: "蛇矛头", quality: 3, main: "power", gives: [0, 3, 4, 8, 10], from: [4] },
    { id: 13, name: "苦肉鞭", quality: 3, main: "power", gives: [0, 3, 4, 5, 12], from: [2] },
    { id: 14, name: "传国玉玺", quality: 5, gives: [3, 4, 5, 6, 12, 13], from: [2, 18] },
    { id: 15, name: "白羽扇", quality: 4, main: "wit", gives: [2, 3, 6, 11, 13], from: [3, 20] },
    { id: 16, name: "巾帼衣", quality: 3, main: "power", gives: [0, 3, 4, 5, 12], from: [1] },
    { id: 17, name: "空城琴", quality: 5, gives: [3, 4, 6, 7, 12, 13], from: [15, 18] },
    { id: 18, name: "的卢鞍", quality: 4, gives: [3, 5, 7, 12, 14], from: [2, 21] },
    { id: 19, name: "草船草人", quality: 4, main: "agility", gives: [1, 3, 5, 7, 12], from: [13, 21] },
    { id: 20, name: "青囊书", quality: 3, main: "wit", gives: [2, 3, 4, 6, 13], from: [3] },
    { id: 21, name: "遁甲天书", quality: 3, main: "agility", gives: [1, 7, 13, 14, 15], from: [6] },
    { id: 22, name: "东风旗", quality: 4, main: "wit", gives: [2, 3, 4, 9, 11], from: [5, 24] },
    { id: 23, name: "孔明灯", quality: 5, gives: [3, 4, 8, 9, 10, 11], from: [1, 22] },
    { id: 24, name: "哑泉罐", quality: 3, main: "wit", gives: [2, 4, 6, 9, 11], from: [5] },
    { id: 25, name: "祝融飞刀", quality: 4, main: "agility", gives: [1, 4, 8, 10, 15], from: [6, 9] },
    { id: 26, name: "方天画戟", quality: 5, main: "power", gives: [0, 3, 4, 8, 10, 15], from: [10, 16] },
    { id: 27, name: "一夜冰弓", quality: 4, main: "agility", gives: [1, 4, 8, 10, 14], from: [3, 9] },
    { id: 28, name: "蒲家铁锤", quality: 5, main: "power", gives: [0, 3, 4, 5, 8, 10], from: [10, 13] },
    { id: 29, name: "八阵图", quality: 5, main: "wit", gives: [2, 4, 6, 11, 12, 13], from: [15, 24] },
    { id: 30, name: "连环铁锁", quality: 5, gives: [3, 4, 5, 6, 12, 13], from: [2, 22] },
];

/** By quality: the factor on its attributes, the level that it needs, its skill's levels, and the chance and cost of forging. */
const QUALITIES = {
    2: { factor: 1, level: 30, start: 1, top: 6, rate: 80, pearls: 10, gold: 20000 },
    3: { factor: 1.3, level: 40, start: 1, top: 8, rate: 65, pearls: 20, gold: 50000 },
    4: { factor: 1.7, level: 55, start: 1, top: 10, rate: 50, pearls: 35, gold: 120000 },
    5: { factor: 2.2, level: 70, start: 2, top: 10, rate: 35, pearls: 60, gold: 300000 },
};

/** Percent flag, least and most of each attribute at the lowest quality, and its decimals. */
const ROLLS: [percent: 0 | 1, least: number, most: number, digits: number][] = [
    [1, 1, 2.5, 1],
    [1, 1, 2.5, 1],
    [1, 1, 2.5, 1],
    [1, 2, 4, 1],
    [1, 1.5, 3, 1],
    [1, 3, 6, 1],
    [1, 3, 6, 1],
    [0, 0.4, 1.2, 1],
    [0, 0.03, 0.08, 2],
    [0, 0.03, 0.08, 2],
    [0, 0.8, 2, 1],
    [0, 0.8, 2, 1],
    [0, 0.4, 1, 1],
    [0, 0.4, 1, 1],
    [0, 2, 5, 0],
    [0, 1, 3, 0],
];

/**
 * Scales the range of an attribute by the factor of the quality and writes it as attribute,
 * percent flag, least and most. Attribute 4 at quality 5 has 1.5 and 3 times 2.2, which gives
 * "4&1&3.3&6.6".
 */
function rolls(attribute: number, factor: number): string {
    const [percent, least, most, digits] = ROLLS[attribute];
    // Rounding happens after scaling, to the attribute's own decimals. Attribute 8 at quality 3
    // goes from 0.039 and 0.104 to 0.04 and 0.1; with one decimal its least value would vanish.
    const unit = 10 ** digits;
    return [attribute, percent, ...[least, most].map(value => Math.round(value * factor * unit) / unit)].join("&");
}

export const grail: GrailInforVORow[] = GRAILS.map(({ id, name, quality, main, gives }) => {
    const { factor, level, start, top } = QUALITIES[quality];
    // The restriction is tested by the name, not by its number, so a main attribute numbered 0
    // would still count; -1 stands for no restriction. Grail 14 thus gets -1, skill 414 and skill
    // levels 2 to 10.
    return {
        id,
        name,
        quality,
        limit_level: level,
        limit_role: main ? MAIN[main] : -1,
        skill: 400 + id,
        skill_start: start,
        skill_max: top,
        att_list: gives.map(attribute => rolls(attribute, factor)).join("|"),
    };
});

/**
 * Grails of quality 2 have no `from`, so their grail_list stays undefined and they cost only
 * pearls and gold. With a single ingredient the list is just its id, without a separator.
 */
export const grail_make: Grail_Make_Infor_VORow[] = GRAILS.map(({ id, quality, from }) => {
    const { rate, pearls, gold } = QUALITIES[quality];
    return { id, rate, need_list: goods("PEARL", pearls, "GOLD", gold), grail_list: from?.join("&") };
});

/**
 * Also the divisor in grail_level_arg, so another number stretches the same growth over more or
 * fewer levels instead of adding to it. The success rate falls to 43 at level 20 and would drop
 * below zero from level 35.
 */
const LEVELS = 20;

/**
 * Crystals grow evenly with the level, gold with its square. Half crystals are rounded up: quality
 * 3 takes 2 crystals and 600 gold at level 1, but 30 crystals and 240000 gold at level 20.
 */
export const grail_level: Grail_Level_Infor_VORow[] = GRAILS.map(({ id, quality }) => ({
    id,
    need_list: costs(LEVELS, level => goods("WIND_CRYSTAL", Math.ceil((level * quality) / 2), "GOLD", 200 * quality * level * level)),
    rate_list: numbers(LEVELS, level => 100 - 3 * (level - 1)),
}));

/** Factors by level; the highest one is 2.5. */
export const grail_level_arg: Grail_Level_Arg_Infor_VORow[] = ROLLS.map(([percent], attribute) => ({
    id: attribute,
    per: percent,
    ratio_list: numbers(LEVELS, level => Math.round((1 + (1.5 * level) / LEVELS) * 1000) / 1000),
    extra_list: numbers(LEVELS, () => 0),
}));

/**
 * The price depends on quality alone, so a grail of high level costs no more to wash than a new
 * one; at quality 5 it is 5 rainwater and 25000 gold.
 */
export const grail_wash: Grail_Wash_Infor_VORow[] = GRAILS.map(({ id, quality }) => ({
    id,
    need_list: goods("RAINWATER", quality, "GOLD", 5000 * quality),
}));
