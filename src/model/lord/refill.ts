import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { DailyGoal, UnionGoal } from "../../config/ids/Progress";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { MarkProxy } from "../mark/MarkProxy";
import { DailyProxy } from "../task/DailyProxy";
import { UnionTaskProxy } from "../union/UnionTaskProxy";
import { LordProxy } from "./LordProxy";

/** Multipliers of gold, tried in this order; `more` is added to the chance in percent, which rises with the coins. */
const LUCK: [times: number, more: number][] = [
    [10, 0],
    [4, 10],
    [2, 20],
];

// Purchases of gold and energy. Each function pays, grants and counts in one synchronous step.

/** The price of the next box of gold. */
export const goldPrice = (): number =>
    ArrayUtils.loadValue(MarkProxy.instance.getValue(Counter.GOLD_PURCHASES), DefineData.GOLD_BUY_NEED).v;

/** Buys a box of gold; more coins raise the chance of a multiplier. The caller dispatches `REFRESH_ASSET` once that is saved. */
export function buyGold(coins: number): { gold: number; times: number } | null {
    const purchases = MarkProxy.instance.row(Counter.GOLD_PURCHASES);
    if (purchases.isFinish || !GoodUtils.checkUse(Good.INGOT, goldPrice())) return null;
    purchases.add();
    const chance = coins < 5 ? 5 : coins < 16 ? coins : 45;
    const [times] = LUCK.find(([, more]) => MathUtils.checkOdds(chance + more)) ?? [1];
    const [least, most] = DefineData.GOLD_BUY_NUM;
    const gold = times * MathUtils.randomIntWithMax(least.v, most.v);
    GoodProxy.instance.addItem(Good.GOLD, gold, false);
    return { gold, times };
}

/** The price of the next paid refill of energy. */
export const energyPrice = (): number =>
    ArrayUtils.loadValue(MarkProxy.instance.getValue(Counter.ENERGY_PURCHASES), DefineData.ENERGY_BUY_NEED).v;

export const hasRefill = (): boolean => [Counter.FREE_ENERGY, Counter.ENERGY_PURCHASES].some(id => !MarkProxy.instance.row(id).isFinish);

export function refillFree(): boolean {
    const refills = MarkProxy.instance.row(Counter.FREE_ENERGY);
    if (refills.isFinish) return false;
    refills.add();
    refill();
    return true;
}

export function buyRefill(): boolean {
    const refills = MarkProxy.instance.row(Counter.ENERGY_PURCHASES);
    if (refills.isFinish || !GoodUtils.checkUse(Good.INGOT, energyPrice())) return false;
    refills.add();
    UnionTaskProxy.instance.addProcess(UnionGoal.ENERGY);
    refill();
    return true;
}

/** Adds a full load of energy, also beyond the maximum. */
function refill(): void {
    LordProxy.instance.addEnergy(LordProxy.instance.maxEnergy, true);
    DailyProxy.instance.addProcss(DailyGoal.ENERGY);
}
