import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface MallDaypayInforVORow extends RewardedInforVORow {
    /** Amount paid today. */
    need: number;
}

/** A step of the reward for what was paid in a day. */
export class MallDaypayInforVO extends RewardedInforVO {
    readonly needNum: number;

    constructor(row: MallDaypayInforVORow) {
        super(row);
        this.needNum = num(row.need);
    }
}
