import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface VipInforVORow extends BaseInforVORow {
    /** The level: 1, 2, 3 ... */
    id: number;
    /** VIP experience that reaches it. */
    need: number;
    /** Reward row. */
    reward: number;
    /** 1 = in use. */
    open: number;
}

/** A VIP level. */
export class VipInforVO extends BaseInforVO {
    readonly needExp: number;
    private readonly rewardID: number;

    constructor(row: VipInforVORow) {
        super(row);
        this.needExp = num(row.need);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
