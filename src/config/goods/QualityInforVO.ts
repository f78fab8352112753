import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface QualityInforVORow extends BaseInforVORow {
    /** The slot quality it leads to: 1, 2, 3 ... */
    id: number;
    /** Chance of success in percent. */
    rate?: number;
    /** good id & amount, joined by "|" */
    need_list: string;
}

/** One step in the quality of an equipment slot. */
export class QualityInforVO extends BaseInforVO {
    readonly rate: number;
    readonly needList: NeedVO[];

    constructor(row: QualityInforVORow) {
        super(row);
        this.rate = num(row.rate);
        this.needList = ParseUtils.newGroupNeed(row.need_list);
    }
}
