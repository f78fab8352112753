import type { ArgData } from "../ArgData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ParseUtils } from "../ParseUtils";

export interface Lfzd_Infor_VORow extends BaseInforVORow {
    /** Enemy stat records (see ArgData) joined by ";", one unit each. */
    att_list: string;
}

/** A wave of the survival dungeon; the rows come in order. */
export class Lfzd_Infor_VO extends BaseInforVO {
    readonly attList: ArgData[];

    constructor(row: Lfzd_Infor_VORow) {
        super(row);
        this.attList = ParseUtils.newArg(row.att_list);
    }
}
