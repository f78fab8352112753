import type { Duel_Box_Infor_VORow } from "../../../src/config/arena/Duel_Box_Infor_VO";
import type { Duel_Shop_Infor_VORow } from "../../../src/config/arena/Duel_Shop_Infor_VO";
import type { RankRewardInforVORow } from "../../../src/config/union/RankRewardInforVO";
import { BASE, goods } from "../cells";
import { type GoodName, token } from "../goodIds";

/** First rank of each range; the last range has no end. */
const FROM = [1, 2, 3, 4, 11, 51, 201, 1001];
const LAST = 99_999;

/** Each board pays premium currency and something of its own: type, premium for the first, good and amount for the first. */
const BOARDS: [type: number, premium: number, good: GoodName, amount: number][] = [
    [1, 100, "CASH_BOX", 4],
    [2, 60, "HONEY", 60],
    [3, 80, "TRAIN_ORDER", 80],
    [4, 60, "FISH", 100],
    [100, 80, "DUEL_COIN", 200],
    [200, 80, "HERO_SOUL", 60],
    [300, 120, "OLD_JAR", 8],
];

/** Leaderboards below this type refer to reward rows, which are sent by mail; the others list their goods. */
const BY_MAIL = 100;
const SHARE = [1, 0.8, 0.7, 0.55, 0.4, 0.3, 0.2, 0.1];

const prizes = BOARDS.flatMap(([type, premium, good, amount]) =>
    FROM.map((min, index) => ({
        type,
        min,
        max: (FROM[index + 1] ?? LAST + 1) - 1,
        row: BASE.rank + 10 * type + index,
        list: goods("INGOT", Math.ceil(premium * SHARE[index]), good, Math.ceil(amount * SHARE[index])),
    })),
);

export const server_rankreward: RankRewardInforVORow[] = prizes.map(({ type, min, max, row, list }) => ({
    type,
    min,
    max,
    reward: type < BY_MAIL ? row : list,
}));

const BOXES: [wins: number, gift: string][] = [
    [1, goods("DUEL_COIN", 30, "GOLD", 10000)],
    [3, goods("DUEL_COIN", 50, "INGOT", 5)],
    [5, goods("DUEL_COIN", 70, "INGOT", 5, "BIG_JAR", 2)],
    [10, goods("DUEL_COIN", 150, "INGOT", 10, "OLD_JAR", 1)],
];

export const duel_box: Duel_Box_Infor_VORow[] = BOXES.map(([need]) => ({ need, reward: BASE.duelBox + need }));

export const reward = [
    ...prizes.filter(({ type }) => type < BY_MAIL).map(({ row, list }) => ({ id: row, list })),
    ...BOXES.map(([need, list]) => ({ id: BASE.duelBox + need, list })),
];

/** Office seals are only sold here. */
const WARES: [good: GoodName | number, amount: number, coins: number, limit: number][] = [
    ["OFFICE_SEAL", 1, 20, 10],
    ["OFFICE_SEAL", 3, 55, 5],
    ["OFFICE_SEAL", 5, 90, 3],
    ["OFFICE_SEAL", 10, 170, 2],
    [token(605), 1, 60, 2],
    [token(608), 1, 60, 2],
    [token(609), 1, 60, 2],
    [token(613), 1, 60, 2],
    [token(615), 1, 60, 2],
    [token(501), 2, 60, 2],
    [token(505), 2, 60, 2],
    [token(512), 2, 60, 2],
    [token(404), 3, 50, 2],
    [token(410), 3, 50, 2],
    ["BIG_JAR", 3, 20, 3],
    ["TRAIN_ORDER", 10, 30, 3],
    ["MANUSCRIPT", 3, 30, 3],
    ["DARK_IRON", 10, 40, 2],
    ["FORGE_STONE", 2, 40, 2],
    ["TICKET", 1, 200, 1],
];

export const duel_shop: Duel_Shop_Infor_VORow[] = WARES.map(([good, amount, price, limit], index) => ({
    id: index + 1,
    limit,
    reward: goods(good, amount),
    price,
}));
