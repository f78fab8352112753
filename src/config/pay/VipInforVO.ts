import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface VipInforVORow extends RewardedInforVORow {
    /** The level: 1, 2, 3 ... */
    id: number;
    /** VIP experience that reaches it. */
    need: number;
    /** 1 = in use. */
    open: number;
}

/** A VIP level. */
export class VipInforVO extends RewardedInforVO {
    readonly needExp: number;

    constructor(row: VipInforVORow) {
        super(row);
        this.needExp = num(row.need);
    }
}
