import { snum } from "../../core/snum";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";

export interface Hell_Grow_Infor_VORow extends BaseInforVORow {
    /** floor of the tower to clear */
    open: number;
    /** amount of good 1001 */
    reward: number;
}

/** A reward for climbing the tower of hell. */
export class Hell_Grow_Infor_VO extends BaseInforVO {
    readonly open: snum;
    readonly reward: snum;

    constructor(row: Hell_Grow_Infor_VORow) {
        super(row);
        this.open = new snum(row.open);
        this.reward = new snum(row.reward);
    }
}
