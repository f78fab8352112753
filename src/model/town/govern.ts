import { ConfigGame } from "../../config/ConfigGame";
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { DailyGoal, HonorGoal } from "../../config/ids/Progress";
import { row } from "../../config/row";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { HeroProxy } from "../hero/HeroProxy";
import type { VassalVO } from "../hero/VassalVO";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { DailyProxy } from "../task/DailyProxy";
import { HonorProxy } from "../task/HonorProxy";
import type { TownVO } from "./TownVO";

// The player's actions with his towns. Each pays, grants and counts in one synchronous step.

/** The number of tax orders that the next collection costs. */
export const taxPrice = (): number => ArrayUtils.loadValue(MarkProxy.instance.getValue(Counter.TAXES), DefineData.MANSION_TAX_NEED).v;

/** Collects the taxes and returns them in the order of the towns; null without enough tax orders. */
export function collectTaxes(towns: readonly TownVO[]): number[] | null {
    if (!GoodUtils.checkUse(Good.TAX_ORDER, taxPrice())) return null;
    const taxes = towns.map(town => town.countTaxNum);
    for (const tax of taxes) GoodProxy.instance.addItem(Good.TAX_SILVER, tax, false);
    MarkProxy.instance.addValue(Counter.TAXES);
    DailyProxy.instance.addProcss(DailyGoal.TAX);
    HonorProxy.instance.addProcess(HonorGoal.TAX);
    return taxes;
}

/** Probes all towns and returns the finds in the same order; also counts as a daily task. */
export function probeTowns(towns: readonly TownVO[]): RewardVO[][] {
    DailyProxy.instance.addProcss(DailyGoal.PROBE);
    return towns.map(probe);
}

/** The finds of a governor; a disloyal one may keep them. */
function probe(town: TownVO): RewardVO[] {
    const { loyal, policy } = town.vassalVO!;
    town.status.setv(1);
    if (MathUtils.checkOdds(100 - loyal.v)) return [];
    const rewards = row("drop", town.baseInfo.dropID).countReward();
    for (const reward of rewards) reward.amount = Math.floor(reward.amount * (1 + 0.005 * policy));
    RewardUtils.addMulti(rewards, false);
    return rewards;
}

/** Makes a vassal governor, which raises his loyalty; false without a letter of appointment. */
export function appoint(town: TownVO, vassal: VassalVO): boolean {
    if (!GoodUtils.checkUse(Good.APPOINTMENT, 1)) return false;
    HeroProxy.instance.changeLoyal(vassal.loyal, DefineData.LOYAL_HIRE.v);
    town.heroID.setv(vassal.roleInfo.id);
    HonorProxy.instance.addProcess(HonorGoal.GOVERNOR_APPOINTED);
    return true;
}

/** Dismisses a governor, which lowers his loyalty; null without a letter of dismissal. */
export function dismiss(town: TownVO): VassalVO | null {
    const { vassalVO } = town;
    if (!vassalVO || !GoodUtils.checkUse(Good.DISMISSAL, 1)) return null;
    HeroProxy.instance.changeLoyal(vassalVO.loyal, -DefineData.LOYAL_FIRE.v);
    town.heroID.setv(0);
    HonorProxy.instance.addProcess(HonorGoal.GOVERNOR_DISMISSED);
    return vassalVO;
}

/** Lord level from which on robbers can be driven off without a battle. */
const SERVED = 90;

export const canBuyOff = (): boolean => LordProxy.instance.vo.level.v >= SERVED;

/** Drives off robbers for premium currency and grants their drop; null when that is impossible. */
export function buyOffRobbers(town: TownVO): RewardVO[] | null {
    if (!canBuyOff() || !GoodUtils.checkUse(Good.INGOT, DefineData.ROB_SWEEP_NEED.v)) return null;
    town.trouble.setv(0);
    const rewards = ArrayUtils.randomOne(ConfigGame.instance.rob).dropInfo.countReward();
    RewardUtils.addMulti(rewards, false);
    return rewards;
}

/** Ends a trouble that asks for goods. */
export function settleTrouble({ troubleInfo, trouble }: TownVO): boolean {
    if (!troubleInfo || !GoodUtils.checkUse(troubleInfo.goodID, troubleInfo.amount)) return false;
    trouble.setv(0);
    return true;
}
