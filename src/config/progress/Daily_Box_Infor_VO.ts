import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface Daily_Box_Infor_VORow extends BaseInforVORow {
    /** Daily points that open it. */
    need?: number;
    /** Reward row. */
    reward: number;
}

/** A chest for the daily tasks done. */
export class Daily_Box_Infor_VO extends BaseInforVO {
    readonly need: number;
    private readonly rewardID: number;

    constructor(row: Daily_Box_Infor_VORow) {
        super(row);
        this.need = num(row.need);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
