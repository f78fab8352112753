import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface Daily_Box_Infor_VORow extends RewardedInforVORow {
    /** Daily points that open it. */
    need?: number;
}

/** A chest for the daily tasks done. */
export class Daily_Box_Infor_VO extends RewardedInforVO {
    readonly need: number;

    constructor(row: Daily_Box_Infor_VORow) {
        super(row);
        this.need = num(row.need);
    }
}
