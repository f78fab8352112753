import type { NeedVO } from "../../model/good/NeedVO";
import { AttData } from "../AttData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface ViscusInforVORow extends BaseInforVORow {
    /** main attribute */
    main?: number;
    /** Hero level; it also orders the stages of one main attribute. */
    need_level: number;
    /** good id&amount joined by "|" */
    need_list: string;
    /** attribute&value, always flat */
    att: string;
}

/** A stage of the inner training of heroes of one main attribute. */
export class ViscusInforVO extends BaseInforVO {
    readonly main: number;
    readonly needLevel: number;
    readonly needArr: NeedVO[];
    readonly attData: AttData;

    constructor(row: ViscusInforVORow) {
        super(row);
        this.main = num(row.main);
        this.needLevel = num(row.need_level);
        this.needArr = ParseUtils.newGroupNeed(row.need_list);
        this.attData = new AttData(row.att);
    }
}
