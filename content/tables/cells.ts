import type { DropInforVORow } from "../../src/config/goods/DropInforVO";
import type { RewardInforVORow } from "../../src/config/goods/RewardInforVO";
import { Good } from "../../src/config/ids/Good";
import type { GoodName } from "./goodIds";

type Given = GoodName | number;

const idOf = (good: Given): number => (typeof good === "number" ? good : Good[good]);

/** A cell with goods and their amounts: goods("GOLD", 500, "INGOT", 20, token(601), 5). */
export function goods(...pairs: Given[]): string {
    const entries: string[] = [];
    for (let i = 0; i < pairs.length; i += 2) entries.push(`${idOf(pairs[i])}&${pairs[i + 1]}`);
    return entries.join("|");
}

/** A cell with one cost for each level, counted from 1. */
export function costs(levels: number, cost: (level: number) => string): string {
    return byLevel(levels, cost).join(";");
}

/** A cell with one number for each level, counted from 1. */
export function numbers(levels: number, value: (level: number) => number): string {
    return byLevel(levels, value).join("&");
}

export function byLevel<T>(levels: number, value: (level: number) => T): T[] {
    return Array.from({ length: levels }, (_, index) => value(index + 1));
}

export type Draw = [weight: number, good: Given, least: number, most?: number];

/** Weighted entries of a drop: draws([30, "GOLD", 100, 200], [5, token(601), 1, 3]). */
export function draws(...entries: Draw[]): string {
    return entries.map(([weight, good, least, most = least]) => [weight, idOf(good), least, most].join("&")).join(";");
}

/** What a drop always gives besides its draws. */
export const sure = (good: Given, least: number, most: number): string => `${idOf(good)}&${least}&${most}`;

/** Ranges of ids for rewards, drops and dialogues: base + id of the row that refers to them. Small ids are reserved for code. */
export const BASE = {
    mission: 10000,
    /** + 10 × area + box 1-3, tower 9 */
    area: 12000,
    hell: 13000,
    realm: 14000,
    /** + 10 × area + box */
    realmArea: 15000,
    unlock: 16000,
    task: 17000,
    honor: 18000,
    seven: 19000,
    online: 19500,
    dailyBox: 19600,
    /** months 1-12, their milestones 21-32, the first week 40 */
    phone: 20000,
    vip: 20500,
    dayPay: 20600,
    activity: 20700,
    maze: 21000,
    mazeChest: 21100,
    path: 21200,
    hundred: 21300,
    rank: 21400,
    duelBox: 21700,
    birdSegment: 21800,
    soloSegment: 21850,
    unionTask: 21900,
    farwar: 21950,
    collect: 22000,
    wanted: 22100,
    /** + 10 × bird + quality */
    bird: 22200,
    secret: 22300,
    pet: 22400,
    dial: 22500,
    boss: 22600,
    gen: 22700,
    escort: 22750,
    town: 22800,
    rob: 22900,
    /** openable goods: + id − 1500 */
    good: 23000,
    /** + 100 × dungeon */
    dungeon: 24000,
    divineShop: 25500,
} as const;

/**
 * Creates rows together with the reward rows that they refer to, so that goods can be written in place:
 * `export const [online, reward] = rewarded<OnlineInforVORow>(BASE.online, [{ id: 1, time: 5, gift: goods("GOLD", 500) }]);`
 */
export function rewarded<Row extends { id: number; reward?: number }>(
    base: number,
    rows: (Omit<Row, "reward"> & { id: number; gift: string })[],
): [Row[], RewardInforVORow[]] {
    return [
        rows.map(({ gift, ...row }) => ({ ...row, reward: base + row.id }) as unknown as Row),
        rows.map(({ id, gift }) => ({ id: base + id, list: gift })),
    ];
}

/** The same for rows that name a drop row. */
export function dropping<Row extends { id: number; drop: number }>(
    base: number,
    rows: (Omit<Row, "drop"> & { id: number; loot: Omit<DropInforVORow, "id"> })[],
): [Row[], DropInforVORow[]] {
    return [
        rows.map(({ loot, ...row }) => ({ ...row, drop: base + row.id }) as unknown as Row),
        rows.map(({ id, loot }) => ({ id: base + id, ...loot })),
    ];
}
