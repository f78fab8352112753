import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ConfigGame } from "../ConfigGame";
import { num } from "../cells";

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
        return ConfigGame.instance.getReward(this.rewardID)!;
    }
}
