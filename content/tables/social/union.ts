/*
 * Holds the guild's economy: levels, donations, talents bought with merit, a shop and tasks.
 * Donations and tasks bring in merit, which the talents use up, while tasks also pay the UNION_PAY
 * that the shop charges. Talents, wares and tasks get their ids from their place in a list, so new
 * rows belong at the end.
 */
import type { DonateInforVORow } from "../../../src/config/union/DonateInforVO";
import type { UnionAttInforVORow } from "../../../src/config/union/UnionAttInforVO";
import type { UnionInforVORow } from "../../../src/config/union/UnionInforVO";
import type { UnionShopInforVORow } from "../../../src/config/union/UnionShopInforVO";
import type { UnionTaskInforVORow } from "../../../src/config/union/UnionTaskInforVO";
import { BASE, byLevel, costs, goods, rewarded } from "../cells";
import type { GoodName } from "../goodIds";

/** Thirty members who give every day reach the top in three months. */
export const server_union: UnionInforVORow[] = byLevel(10, level => ({ level, exp: 1000 * (level - 1) ** 2, amount: 17 + 3 * level }));

export const server_donate: DonateInforVORow[] = [
    { id: 1, name: "捐粮草", exp: 10, need: goods("GRAIN", 100), merit: 10 },
    { id: 2, name: "捐铜钱", exp: 15, need: goods("GOLD", 50000), merit: 15 },
    { id: 3, name: "捐金锭", exp: 50, need: goods("INGOT", 50), merit: 50 },
];

const HEROES = ["力将", "敏将", "智将"];
/**
 * The bonus grows evenly with the level, and the last column is copied into the text as 0 or 1.
 * Level 10 of the third row reads "5&20&1".
 */
const SKILLS: [att: number, word: string, perLevel: number, percent: 0 | 1][] = [
    [4, "猛攻", 1, 1],
    [3, "健体", 1, 1],
    [5, "坚甲", 2, 1],
    [6, "定神", 2, 1],
    [10, "会心", 1.5, 0],
];

/**
 * Every hero type gets all five talents, with ids 1 to 5, 101 to 105 and 201 to 205. A sixth
 * talent would fit into the gaps and need level 70, as each one asks for ten levels more than the
 * last.
 */
export const union_att: UnionAttInforVORow[] = HEROES.flatMap((who, main) =>
    SKILLS.map(([att, word, step, percent], index) => ({
        id: 100 * main + index + 1,
        name: `${who}${word}`,
        main,
        need_level: 20 + 10 * index,
        att_list: byLevel(10, level => `${att}&${step * level}&${percent}`).join("|"),
        need_list: costs(10, level => goods("MERIT", 30 * level)),
    })),
);

/** The only whetstones for refining, and what else a guild needs. */
const WARES: [good: GoodName | number, amount: number, pay: number, limit: number][] = [
    ["ROUGH_WHET", 5, 30, 10],
    ["FINE_WHET", 3, 50, 10],
    ["SKY_WHET", 1, 80, 5],
    ["TRAIN_ORDER", 10, 20, 10],
    ["BIG_JAR", 5, 25, 10],
    ["OLD_JAR", 1, 50, 5],
    ["BUN", 1, 15, 7],
    ["GRAIN", 100, 15, 10],
    ["TAX_ORDER", 1, 15, 7],
    ["FORGE_STONE", 2, 40, 5],
    ["QUALITY_STONE", 2, 40, 5],
    ["CAST_STONE", 1, 40, 5],
    ["HATCH_STONE", 1, 30, 5],
    ["PACK_SUPPLY", 1, 20, 7],
    ["GIFT_BASKET", 1, 20, 7],
    ["PET_BOX", 1, 25, 7],
    ["SOCKET_JADE", 1, 40, 3],
    ["TOKENS_0", 1, 120, 2],
    ["TOKENS_1", 1, 200, 1],
    ["TICKET", 1, 250, 1],
];

export const union_shop: UnionShopInforVORow[] = WARES.map(([good, amount, pay, limit], index) => ({
    id: index + 1,
    limit,
    reward: goods(good, amount),
    price: goods("UNION_PAY", pay),
}));

/**
 * Two rows for each kind, the larger amount paying more but less for each single action.
 */
const TASKS: [kind: number, amount: number, pay: number, des: string][] = [
    [1, 1, 10, "给军团捐1次"],
    [1, 3, 20, "给军团捐3次"],
    [2, 1, 30, "捐1次金锭"],
    [2, 2, 40, "捐2次金锭"],
    [3, 1, 10, "在军团商店买1样"],
    [3, 3, 15, "在军团商店买3样"],
    [4, 1, 15, "买1次精力"],
    [4, 2, 25, "买2次精力"],
    [5, 1, 15, "精炼1次装备"],
    [5, 3, 25, "精炼3次装备"],
    [6, 3, 10, "在点将台出战3次"],
    [6, 9, 20, "在点将台出战9次"],
    [7, 1, 10, "练兵升1级"],
    [7, 5, 20, "练兵升5级"],
    [8, 1, 10, "押镖1趟"],
    [8, 3, 20, "押镖3趟"],
];

/**
 * Merit is half the pay, rounded up to stay whole: a pay of 15 brings 8 merit and 25 brings 13.
 */
export const [union_task, reward] = rewarded<UnionTaskInforVORow>(
    BASE.unionTask,
    TASKS.map(([func_type, amount, pay, des], index) => ({
        id: index + 1,
        func_type,
        amount,
        des,
        gift: goods("UNION_PAY", pay, "MERIT", Math.ceil(pay / 2)),
    })),
);
