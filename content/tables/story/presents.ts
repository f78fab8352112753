import type { Tables } from "../../../src/config/Tables";
import { draws, goods } from "../cells";
import { HERO_LIST } from "../heroList";

/** Rewards and drops that the code knows by their ids. */
export const reward: Tables["reward"] = [
    { id: 4, list: goods("tokens2", 1, "gold", 100000, "bigJar", 10) },
    {
        id: 5,
        list: goods("gold", 50000, "premium", 30, "bigJar", 5, "ticket", 1, "forgeStone", 2, "gemBag", 1, "packSupply", 2, "premium", 100),
    },
    { id: 6, list: goods("premium", 50, "goldBox", 1, "goldKey", 1) },
    { id: 7, list: goods("premium", 100, "tokens1", 1, "heroSoul", 20) },
    { id: 8, list: goods("premium", 60, "bun", 2) },
    { id: 9, list: goods("premium", 40, "bun", 1) },
    { id: 10, list: goods("premium", 100, "tokens2", 1) },
    { id: 2120, list: goods("purse", 1) },
];

/** Grails of the past, which only lie in the ground. */
const GRAIL_BOXES = [1561, 1567, 1568, 1570, 1571, 1574, 1578, 1580, 1586];

const TOKENS = HERO_LIST.map(({ id, rare }) => ({ token: 3000 + id, rare }));

export const drop: Tables["drop"] = [
    {
        id: 1,
        amount: 1,
        list: draws([1, "jar", 5], [1, "wine", 1], [1, "warBook", 1], [1, "snack", 1], [1, "grain", 20], [1, "gold", 5000]),
    },
    {
        id: 2,
        amount: 1,
        list: draws(
            [1, "bigJar", 3],
            [1, "trainOrder", 15],
            [1, "castStone", 1],
            [1, "forgeStone", 1],
            ...TOKENS.filter(({ rare }) => rare === 0).map(({ token }) => [1, token, 1] as [number, number, number]),
        ),
    },
    { id: 3, amount: 1, reward: "1720&12&16", list: draws([60, "gold", 5000, 10000], [30, "bigJar", 1], [10, "premium", 5]) },
    { id: 4, amount: 1, reward: "1720&5&7", list: draws([70, "gold", 2000, 4000], [30, "jar", 3, 5]) },
    { id: 5, amount: 1, list: draws([50, "gold", 10000], [30, "jar", 10], [20, "packSupply", 1]) },
    { id: 6, amount: 1, list: draws([40, "gold", 30000], [30, "bigJar", 3], [20, "gemBag", 1], [10, "premium", 20]) },
    { id: 7, amount: 2, list: draws([40, "cashBox", 1], [30, "oldJar", 1], [20, "gemBag", 2], [10, "premium", 50]) },
    { id: 8, amount: 1, list: draws([50, "gold", 5000, 10000], [30, "bun", 1], [20, "snack", 1]) },
    {
        id: 96,
        amount: 1,
        reward: "1028&3&5",
        list: draws([40, "bait", 1, 2], [30, "millet", 1, 2], [20, "gold", 3000, 6000], [10, "premium", 5]),
    },
    {
        id: 106,
        amount: 3,
        reward: "1144&3&6",
        list: draws(
            [30, "castStone", 1, 2],
            [25, "rainwater", 2, 4],
            [25, "gold", 20000, 50000],
            [10, "heavenlyFire", 1],
            ...GRAIL_BOXES.map(box => [2, box, 1] as [number, number, number]),
        ),
    },
];
