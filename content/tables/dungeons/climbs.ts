/*
 * Holds the fights of three separate dungeons, with rewards for the first and drops for the last.
 * Each fight is a list of enemy records joined by semicolons. Rows and their rewards or drops come
 * from the same array, and its index yields the shared id.
 */
import type { Blc_Infor_VORow } from "../../../src/config/campaign/Blc_Infor_VO";
import type { Clsl_Infor_VORow } from "../../../src/config/campaign/Clsl_Infor_VO";
import type { Lfzd_Infor_VORow } from "../../../src/config/campaign/Lfzd_Infor_VO";
import type { DropInforVORow } from "../../../src/config/goods/DropInforVO";
import type { RewardInforVORow } from "../../../src/config/goods/RewardInforVO";
import { BASE, byLevel, draws, goods } from "../cells";
import { enemy } from "../enemies";
import { roleNamed } from "../people";

/**
 * A costume's id is the id of its hero's role plus this.
 */
const COSTUME = 1000;

/** The defenders of the five floors, heroes for whom there is a costume, which they wear. */
const DRESSED = [
    "廖化 小乔 甘宁",
    "小乔 甘宁 孙尚香 廖化",
    "孙尚香 赵云 关羽 小乔",
    "诸葛亮 周瑜 马超 貂蝉 赵云",
    "吕布 关羽 司马懿 貂蝉 马超",
];

/**
 * Levels rise by 5 a floor, from 54 to 74. skin_list pairs each role with its costume.
 */
export const fuben_blc: Blc_Infor_VORow[] = DRESSED.map((names, index) => {
    const roles = names.split(" ").map(roleNamed);
    return {
        id: index + 1,
        att_list: roles.map(role => enemy(role, 54 + 5 * index, { kind: "captain", health: 2.5 })).join(";"),
        reward: BASE.hundred + index + 1,
        skin_list: roles.map(role => `${role}&${COSTUME + role}`).join(";"),
    };
});

/**
 * The stones alternate, and their amount grows every second floor: 1, 1, 2, 2, 3.
 */
export const reward: RewardInforVORow[] = DRESSED.map((_, index) => ({
    id: BASE.hundred + index + 1,
    list: goods(index % 2 ? "QUALITY_STONE" : "FORGE_STONE", 1 + Math.floor(index / 2), "GOLD", 8000 + 4000 * index),
}));

/**
 * More waves than this would need more CAPTAINS, one for every ten.
 */
const WINDS = 30;
/** Bosses of every tenth wave. */
const CAPTAINS = ["祢衡", "于吉", "左慈"];
const BLOWN = ["曹营步卒", "江东弓手", "虎豹骑", "曹营术士", "车下虎士"];

/**
 * Enemy levels go from 38.5 to 53. A wave has three ordinary enemies at first, four from wave 8
 * and six from wave 24.
 */
export const fuben_lfzd: Lfzd_Infor_VORow[] = byLevel(WINDS, wave => {
    const level = 38 + 0.5 * wave;
    // Adding the wave shifts the line-up by one each time. A sixth enemy repeats the first, since
    // BLOWN has five.
    const people = byLevel(3 + Math.floor(wave / 8), place =>
        enemy(roleNamed(BLOWN[(wave + place) % BLOWN.length]), level, { health: 1, attack: 0.45 }),
    );
    // Wave 10 takes index 0, wave 30 index 2; other waves get no captain.
    const captain = wave % 10 ? [] : [enemy(roleNamed(CAPTAINS[wave / 10 - 1]), level, { kind: "boss", health: 0.42, attack: 0.45 })];
    return { id: wave, att_list: [...captain, ...people].join(";") };
});

/** Enemies of the pet dungeon: for a pet of level 8, one of level 20, and two of level 40. */
const WILD: [level: number, health: number, attack: number, names: string][] = [
    [10, 1, 0.5, "苍狼 苍狼 苍狼"],
    [25, 1, 0.4, "野猪 野猪 猛虎 苍狼"],
    [50, 1, 0.35, "猛虎 猛虎 野猪 南中战象"],
];

/**
 * A name written three times gives three records, one for each animal.
 */
export const fuben_clsl: Clsl_Infor_VORow[] = WILD.map(([level, health, attack, names], index) => ({
    id: index + 1,
    att_list: names
        .split(" ")
        .map(name => enemy(roleNamed(name), level, { health, attack }))
        .join(";"),
    open: 1,
    drop_id: BASE.dungeon + 1200 + index + 1,
}));

/**
 * The first row gives 10 to 15 of good 1750; the later ones 1 to 2 and 2 to 4 of good 1751.
 */
export const drop: DropInforVORow[] = WILD.map((_, index) => ({
    id: BASE.dungeon + 1200 + index + 1,
    amount: 1,
    reward: index ? `1751&${index}&${2 * index}` : "1750&10&15",
    list: draws(
        [50, "STAR_DUST", 3 + 2 * index, 5 + 3 * index],
        [25, "BEAST_BOOK", 1 + index],
        [15, "SPIRIT_KEY", 1],
        [10, "STAR_STONE", 1],
    ),
}));
