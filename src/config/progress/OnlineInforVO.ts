import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface OnlineInforVORow extends RewardedInforVORow {
    /** 1, 2, 3 ..., taken in this order each day. */
    id: number;
    /** Minutes of play since the step before. */
    time: number;
}

/** A reward for time spent playing today. */
export class OnlineInforVO extends RewardedInforVO {
    /** Seconds. */
    readonly needTime: number;

    constructor(row: OnlineInforVORow) {
        super(row);
        this.needTime = 60 * num(row.time);
    }
}
