import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ParseUtils } from "../ParseUtils";

export interface Grail_Wash_Infor_VORow extends BaseInforVORow {
    /** The grail. */
    id: number;
    /** good id & amount, joined by "|" */
    need_list: string;
}

/** What rerolling a grail's attributes costs. */
export class Grail_Wash_Infor_VO extends BaseInforVO {
    readonly needList: NeedVO[];

    constructor(row: Grail_Wash_Infor_VORow) {
        super(row);
        this.needList = ParseUtils.newGroupNeed(row.need_list);
    }
}
