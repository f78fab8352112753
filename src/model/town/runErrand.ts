import { Counter } from "../../config/ids/Counter";
import { MathUtils } from "../../core/utils/MathUtils";
import { NeedUtils } from "../good/NeedUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import type { GenVO } from "./GenVO";
// The errands of the tavern. Each function pays for one step, and grants the rewards with the last one.

/** Uses one of the day's free steps. */
export function helpFree(errand: GenVO): RewardVO[] | null {
    MarkProxy.instance.addValue(Counter.ERRAND_RUNS);
    return advance(errand, MathUtils.randomIntWithMax(3, 6));
}

/** Pays for a step; false when the player cannot pay. */
export function helpPaid(errand: GenVO): RewardVO[] | null | false {
    if (errand.curComplete || !NeedUtils.pay([errand.baseInfo.price])) return false;
    return advance(errand, 1);
}

function advance(errand: GenVO, count: number): RewardVO[] | null {
    const rewards = errand.addProcess(count);
    if (rewards) RewardUtils.addMulti(rewards, false);
    // The board was renewed meanwhile: without the reset this errand would be rewarded again when it is drawn next.
    if (rewards && !errand.isActive) errand.curNum.setv(0);
    return rewards;
}
