import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface FarwarRewardInforVORow extends RewardedInforVORow {
    /** Stages the guild has finished. */
    need: number;
    /** Reward row, to be taken once a day. */
    reward: number;
}

/** A reward for what the guild has reached in the guild war. */
export class FarwarRewardInforVO extends RewardedInforVO {
    readonly needNum: number;

    constructor(row: FarwarRewardInforVORow) {
        super(row);
        this.needNum = num(row.need);
    }
}
