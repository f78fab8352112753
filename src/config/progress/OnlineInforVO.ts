import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface OnlineInforVORow extends BaseInforVORow {
    /** 1, 2, 3 ..., taken in this order each day. */
    id: number;
    /** Minutes of play since the step before. */
    time: number;
    /** Reward row. */
    reward: number;
}

/** A reward for time spent playing today. */
export class OnlineInforVO extends BaseInforVO {
    /** Seconds. */
    readonly needTime: number;
    private readonly rewardID: number;

    constructor(row: OnlineInforVORow) {
        super(row);
        this.needTime = 60 * num(row.time);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
