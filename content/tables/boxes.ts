import type { DropInforVORow } from "../../src/config/goods/DropInforVO";
import type { GoodInforVORow } from "../../src/config/goods/GoodInforVO";
import type { RewardInforVORow } from "../../src/config/goods/RewardInforVO";
import { BASE } from "./cells";
import { things } from "./things";

const FIXED = 3;
const DRAWN = 4;

const insideOf = (id: number): number => BASE.good + id - 1500;

interface Gift extends GoodInforVORow {
    /** lord level that opens it */
    level?: number;
    gift: string;
}

/** Goods that contain fixed rewards. */
export function gifts(list: Gift[]): { good: GoodInforVORow[]; reward: RewardInforVORow[] } {
    const good = list.map(({ gift, level = 1, ...row }) => ({ func_type: FIXED, func_arg: `${level}&${insideOf(row.id)}`, ...row }));
    return { good: things(1, good), reward: list.map(({ id, gift }) => ({ id: insideOf(id), list: gift })) };
}

interface Surprise extends GoodInforVORow {
    /** The number of random draws, and the entries to draw from; entries can be drawn repeatedly. */
    draws: number;
    from: string;
    /** Certain reward besides the draws: good&minimum&maximum. */
    sure?: string;
}

/** Goods that contain random rewards. */
export function surprises(list: Surprise[]): { good: GoodInforVORow[]; drop: DropInforVORow[] } {
    const good = list.map(({ draws, from, sure, ...row }) => ({ func_type: DRAWN, func_arg: String(insideOf(row.id)), ...row }));
    const drop = list.map(({ id, draws, from, sure }) => ({ id: insideOf(id), amount: draws, repeat: 1, reward: sure, list: from }));
    return { good: things(1, good), drop };
}
