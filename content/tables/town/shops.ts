import type { Shop_Pack_Infor_VORow } from "../../../src/config/town/Shop_Pack_Infor_VO";
import type { Tavern_Buy_Infor_VORow } from "../../../src/config/town/Tavern_Buy_Infor_VO";
import { goods } from "../cells";
import type { GoodName } from "../goodIds";

/** Gold for one battle item; the last six stay under the counter until the shopkeeper likes you. */
const PACK: [good: number, gold: number, lock?: 1][] = [
    [1418, 400],
    [1408, 400],
    [1403, 500],
    [1402, 500],
    [1415, 300],
    [1401, 800],
    [1416, 800],
    [1407, 1000],
    [1406, 1500],
    [1417, 1500],
    [1412, 1800],
    [1411, 1200],
    [1404, 2000, 1],
    [1405, 2000, 1],
    [1409, 3000, 1],
    [1414, 3500, 1],
    [1410, 4000, 1],
    [1413, 4000, 1],
];

export const shop_pack: Shop_Pack_Infor_VORow[] = PACK.map(([id, gold, lock = 0]) => ({ id, lock, price: goods("gold", gold) }));

type Offer = [good: GoodName, amount: number, silver: number, limit: number];

/** The dishes of the day from Sunday on, paid in tax silver; the first is what a rich lord spends it on. */
const MENU: Offer[][] = [
    [
        ["oldJar", 1, 60, 6],
        ["snack", 1, 10, 5],
        ["growFruit", 1, 40, 2],
    ],
    [
        ["trainOrder", 5, 50, 6],
        ["bait", 5, 15, 3],
        ["wine", 1, 10, 5],
        ["millet", 2, 5, 5],
    ],
    [
        ["manuscript", 2, 50, 6],
        ["lampOil", 3, 15, 2],
        ["warBook", 1, 10, 5],
        ["flairFruit", 1, 40, 2],
    ],
    [
        ["qiPill", 3, 50, 6],
        ["rainwater", 2, 30, 3],
        ["score", 1, 10, 5],
        ["fish", 10, 20, 4],
    ],
    [
        ["darkIron", 5, 60, 6],
        ["spiritKey", 1, 80, 1],
        ["sword", 1, 10, 5],
        ["latentFruit", 1, 40, 2],
        ["honey", 5, 30, 3],
    ],
    [
        ["socketJade", 1, 100, 4],
        ["horse", 1, 10, 5],
        ["bone", 1, 30, 4],
        ["taxOrder", 1, 20, 2],
    ],
    [
        ["officeSeal", 2, 60, 6],
        ["painting", 1, 10, 5],
        ["jewel", 1, 10, 5],
        ["talentFruit", 1, 80, 1],
    ],
];

export const tavern_buy: Tavern_Buy_Infor_VORow[] = MENU.flatMap((offers, week) =>
    offers.map(([good, amount, silver, limit], index) => ({
        id: 10 * (week + 1) + index + 1,
        week,
        limit,
        reward: goods(good, amount),
        price: goods("taxSilver", silver),
    })),
);
