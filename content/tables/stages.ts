import type { DropInforVORow } from "../../src/config/goods/DropInforVO";
import { type Draw, draws, goods } from "./cells";
import { round } from "./curves";
import { type GoodName, gearBox, gearMaterial } from "./goodIds";

/** Experience for heroes as jars: good and amount. */
export function jars(exp: number): [GoodName, number] {
    const sizes: [GoodName, number][] = [
        ["GREAT_JAR", 500000],
        ["OLD_JAR", 50000],
        ["BIG_JAR", 5000],
    ];
    const [jar, holds] = sizes.find(([, size]) => exp >= size) ?? ["JAR", 500];
    return [jar, Math.max(1, Math.round(exp / holds))];
}

/** Lord and hero experience. */
export const experience = (level: number, lord: number, hero: number): string => `${round(lord * level)}&${round(hero * level)}`;

/** What a tree and a rock hold, by grade. */
export const WOOD_TOTAL = [200, 240, 280, 320, 360];
export const ORE_TOTAL = [250, 300, 340, 380, 420];

/** Wood and ore for the given seconds of gathering, from richer points in later areas. */
export function gatherList(seconds: number, area: number): string {
    const grade = Math.min(4, Math.floor((area - 1) / 3));
    const all = 1.2 * 16 * seconds;
    const wood = Math.min(12, Math.ceil((0.55 * all) / WOOD_TOTAL[grade]));
    const ore = Math.min(10, Math.ceil((0.45 * all) / ORE_TOTAL[grade]));
    return `${1 + grade}&${wood}|${11 + grade}&${ore}`;
}

/** Star conditions that need another team or style of play. */
const STYLES = ["11&3", "16", "18&6", "7", "9&2", "17", "6", "10&0", "12&1", "9&0", "11&2", "14", "10&1", "15", "9&1", "19&2", "10&2"];

const NO_SOLDIERS = "15";
const FEW_HEROES = "11&";

/** Star conditions of a stage: an easy one, one that needs care, and one that needs another team. They alternate from stage to stage. */
export function starList(order: number, seconds: number, large: boolean): string {
    const easy = [`1&${seconds}`, "8&6", `2&${large ? 700 : 500}`, `3&${large ? 600 : 400}`];
    const care = ["13", `20&${large ? 12 : 10}`];
    const style = STYLES[order % STYLES.length];
    const alone = style === NO_SOLDIERS;
    // the condition to keep many units alive does not suit small teams
    const few = alone || style.startsWith(FEW_HEROES);
    return [easy[alone ? 0 : order % 4], care[few ? 0 : Math.floor(order / 2) % 2], style].join(";");
}

/** Drops of a town for each win: gold and two random goods, which include materials for equipment. */
export function townLoot(level: number, tier: number, parts: readonly number[], ...more: Draw[]): Omit<DropInforVORow, "id"> {
    const [jar, amount] = jars(100 * level);
    return {
        amount: 2,
        reward: `1000&${round(20 * level)}&${round(25 * level)}`,
        list: draws(
            ...parts.map((part): Draw => [10, gearMaterial(tier, part), 1, 2]),
            [16, "GRAIN", 6, 12],
            [16, jar, amount, 2 * amount],
            [6, "WOOD_BOX", 1],
            [8, gearBox(tier), 1],
            [1, "MAP_EAST", 1],
            ...more,
        ),
    };
}

/** Rewards of a stage's first win. */
export function firstWin(level: number, large: boolean, tier: number): string {
    const gold = round(200 * level);
    return large ? goods("GOLD", gold, "INGOT", 20, "APPOINTMENT", 1, gearBox(tier), 4) : goods("GOLD", gold, ...jars(200 * level));
}
