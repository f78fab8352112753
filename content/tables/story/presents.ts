/*
 * Hand-written rewards and random drops are kept here under fixed ids, so an id has to keep its
 * meaning when rows are added or moved. A reward row packs its whole content with goods, while a
 * drop row packs its candidates with draws, says in amount how many of them come, and may carry a
 * fixed reward besides. Two drops are partly generated: one takes its tokens from the hero list,
 * the other its grails from GRAIL_BOXES, so both grow with those lists.
 */
import type { Tables } from "../../../src/config/Tables";
import { draws, goods } from "../cells";
import { HERO_LIST } from "../heroList";

/** Rewards and drops that the code knows by their ids. */
export const reward: Tables["reward"] = [
    { id: 4, list: goods("TOKENS_2", 1, "GOLD", 100000, "BIG_JAR", 10) },
    {
        id: 5,
        list: goods("GOLD", 50000, "INGOT", 30, "BIG_JAR", 5, "TICKET", 1, "FORGE_STONE", 2, "GEM_BAG", 1, "PACK_SUPPLY", 2, "INGOT", 100),
    },
    { id: 6, list: goods("INGOT", 50, "GOLD_BOX", 1, "GOLD_KEY", 1) },
    { id: 7, list: goods("INGOT", 100, "TOKENS_1", 1, "HERO_SOUL", 20) },
    { id: 8, list: goods("INGOT", 60, "BUN", 2) },
    { id: 9, list: goods("INGOT", 40, "BUN", 1) },
    { id: 10, list: goods("INGOT", 100, "TOKENS_2", 1) },
    { id: 2120, list: goods("PURSE", 1) },
];

/** Grails of the past, which only lie in the ground. */
const GRAIL_BOXES = [1561, 1567, 1568, 1570, 1571, 1574, 1578, 1580, 1586];

/**
 * A hero's token has the hero's id plus 3000, so hero 601 has token 3601. The rarity is kept
 * beside it for the filter in drop 2.
 */
const TOKENS = HERO_LIST.map(({ id, rare }) => ({ token: 3000 + id, rare }));

/**
 * The first numbers of a row need not add up to 100: in drop 106 they come to 108, as nine grails
 * with 2 each join 90. The casts keep generated entries as triples instead of plain number arrays.
 */
export const drop: Tables["drop"] = [
    {
        id: 1,
        amount: 1,
        list: draws([1, "JAR", 5], [1, "WINE", 1], [1, "WAR_BOOK", 1], [1, "SNACK", 1], [1, "GRAIN", 20], [1, "GOLD", 5000]),
    },
    {
        id: 2,
        amount: 1,
        list: draws(
            [1, "BIG_JAR", 3],
            [1, "TRAIN_ORDER", 15],
            [1, "CAST_STONE", 1],
            [1, "FORGE_STONE", 1],
            ...TOKENS.filter(({ rare }) => rare === 0).map(({ token }) => [1, token, 1] as [number, number, number]),
        ),
    },
    { id: 3, amount: 1, reward: "1720&12&16", list: draws([60, "GOLD", 5000, 10000], [30, "BIG_JAR", 1], [10, "INGOT", 5]) },
    { id: 4, amount: 1, reward: "1720&5&7", list: draws([70, "GOLD", 2000, 4000], [30, "JAR", 3, 5]) },
    { id: 5, amount: 1, list: draws([50, "GOLD", 10000], [30, "JAR", 10], [20, "PACK_SUPPLY", 1]) },
    { id: 6, amount: 1, list: draws([40, "GOLD", 30000], [30, "BIG_JAR", 3], [20, "GEM_BAG", 1], [10, "INGOT", 20]) },
    { id: 7, amount: 2, list: draws([40, "CASH_BOX", 1], [30, "OLD_JAR", 1], [20, "GEM_BAG", 2], [10, "INGOT", 50]) },
    { id: 8, amount: 1, list: draws([50, "GOLD", 5000, 10000], [30, "BUN", 1], [20, "SNACK", 1]) },
    {
        id: 96,
        amount: 1,
        reward: "1028&3&5",
        list: draws([40, "BAIT", 1, 2], [30, "MILLET", 1, 2], [20, "GOLD", 3000, 6000], [10, "INGOT", 5]),
    },
    {
        id: 106,
        amount: 3,
        reward: "1144&3&6",
        list: draws(
            [30, "CAST_STONE", 1, 2],
            [25, "RAINWATER", 2, 4],
            [25, "GOLD", 20000, 50000],
            [10, "HEAVENLY_FIRE", 1],
            ...GRAIL_BOXES.map(box => [2, box, 1] as [number, number, number]),
        ),
    },
];
