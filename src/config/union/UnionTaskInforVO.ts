import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface UnionTaskInforVORow extends BaseInforVORow {
    /**
     * 1 donation, 2 donation of the third option, 3 guild shop, 4 energy bought, 5 equipment refined, 6 hero trials, 7 troops upgraded,
     * 8 escort sent.
     */
    func_type: number;
    /** The count that completes it. */
    amount: number;
    /** Reward row. */
    reward: number;
    des?: string;
}

/** A daily task of guild members. */
export class UnionTaskInforVO extends BaseInforVO {
    readonly funcType: number;
    readonly total: number;
    readonly des: string;
    private readonly rewardID: number;

    constructor(row: UnionTaskInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.total = num(row.amount);
        this.rewardID = num(row.reward);
        this.des = row.des ?? "";
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
