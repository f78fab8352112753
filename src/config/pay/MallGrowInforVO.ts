import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface MallGrowInforVORow extends BaseInforVORow {
    /** Campaign area whose completion releases it. */
    area_id: number;
    /** Amount of premium currency, not a reward row. */
    reward: number;
}

/** A step of the growth fund. */
export class MallGrowInforVO extends BaseInforVO {
    readonly areaID: number;
    readonly rewardNum: number;

    constructor(row: MallGrowInforVORow) {
        super(row);
        this.areaID = num(row.area_id);
        this.rewardNum = num(row.reward);
    }
}
