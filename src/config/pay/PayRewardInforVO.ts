import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface PayRewardInforVORow extends BaseInforVORow {
    /** Amount paid while the activity lasts. */
    need: number;
    /** Reward row. */
    reward: number;
}

/** A step of the reward for topping up during an activity. */
export class PayRewardInforVO extends BaseInforVO {
    readonly needNum: number;
    private readonly rewardID: number;

    constructor(row: PayRewardInforVORow) {
        super(row);
        this.needNum = num(row.need);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
