import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface MallDaypayInforVORow extends BaseInforVORow {
    /** Amount paid today. */
    need: number;
    /** Reward row. */
    reward: number;
}

/** A step of the reward for what was paid in a day. */
export class MallDaypayInforVO extends BaseInforVO {
    readonly needNum: number;
    private readonly rewardID: number;

    constructor(row: MallDaypayInforVORow) {
        super(row);
        this.needNum = num(row.need);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
