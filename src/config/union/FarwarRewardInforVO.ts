import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface FarwarRewardInforVORow extends BaseInforVORow {
    /** Stages the guild has finished. */
    need: number;
    /** Reward row, to be taken once a day. */
    reward: number;
}

/** A reward for what the guild has reached in the guild war. */
export class FarwarRewardInforVO extends BaseInforVO {
    readonly needNum: number;
    private readonly rewardID: number;

    constructor(row: FarwarRewardInforVORow) {
        super(row);
        this.needNum = num(row.need);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
