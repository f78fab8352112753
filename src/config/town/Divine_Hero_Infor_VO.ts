import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";

export interface Divine_Hero_Infor_VORow extends BaseInforVORow {
    /** Hero ids joined by "&". */
    hero_list: string;
}

/** Heroes one of whom is sure to come; row 1 is for the first ten draws of divination. */
export class Divine_Hero_Infor_VO extends BaseInforVO {
    readonly list: snum[];

    constructor(row: Divine_Hero_Infor_VORow) {
        super(row);
        this.list = ArrayUtils.stringToSnumArr(row.hero_list);
    }
}
