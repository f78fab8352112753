import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface UnionTaskInforVORow extends RewardedInforVORow {
    /**
     * 1 donation, 2 donation of the third option, 3 guild shop, 4 energy bought, 5 equipment refined, 6 hero trials, 7 troops upgraded,
     * 8 escort sent.
     */
    func_type: number;
    /** The count that completes it. */
    amount: number;
    des?: string;
}

/** A daily task of guild members. */
export class UnionTaskInforVO extends RewardedInforVO {
    readonly funcType: number;
    readonly total: number;
    readonly des: string;

    constructor(row: UnionTaskInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.total = num(row.amount);
        this.des = row.des ?? "";
    }
}
