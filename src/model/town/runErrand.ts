import { Counter } from "../../config/ids/Counter";
import { MathUtils } from "../../core/utils/MathUtils";
import { NeedUtils } from "../good/NeedUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import type { GenVO } from "./GenVO";
// The errands of the tavern: each deed pays for a piece of one, and gives the rewards with the last piece.

/** A little free help. */
export function helpFree(errand: GenVO): RewardVO[] | null {
    MarkProxy.instance.addValue(Counter.ERRAND_RUNS);
    return advance(errand, MathUtils.randomIntWithMax(3, 6));
}

/** Help for its price: false when it cannot be had. */
export function helpPaid(errand: GenVO): RewardVO[] | null | false {
    if (errand.curComplete || !NeedUtils.pay([errand.baseInfo.price])) return false;
    return advance(errand, 1);
}

function advance(errand: GenVO, count: number): RewardVO[] | null {
    const rewards = errand.addProcess(count);
    if (rewards) RewardUtils.addMulti(rewards, false);
    // The board was renewed while he helped: the errand is thanked for, and would be again at the next board.
    if (rewards && !errand.isActive) errand.curNum.setv(0);
    return rewards;
}
