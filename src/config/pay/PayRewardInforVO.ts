import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface PayRewardInforVORow extends RewardedInforVORow {
    /** Amount paid while the activity lasts. */
    need: number;
}

/** A step of the reward for topping up during an activity. */
export class PayRewardInforVO extends RewardedInforVO {
    readonly needNum: number;

    constructor(row: PayRewardInforVORow) {
        super(row);
        this.needNum = num(row.need);
    }
}
