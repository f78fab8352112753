import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface Grail_Level_Arg_Infor_VORow extends BaseInforVORow {
    /** Attribute id. */
    id: number;
    /** Percent flag of the attribute. */
    per?: number;
    /** At level 1 & 2 ...: the attribute becomes value x ratio + extra. */
    ratio_list: string;
    extra_list: string;
}

/** How the level of a grail strengthens one kind of attribute. */
export class Grail_Level_Arg_Infor_VO extends BaseInforVO {
    readonly per: number;
    private readonly ratios: number[];
    private readonly extras: number[];

    constructor(row: Grail_Level_Arg_Infor_VORow) {
        super(row);
        this.per = num(row.per);
        this.ratios = ArrayUtils.stringToNumArr(row.ratio_list);
        this.extras = ArrayUtils.stringToNumArr(row.extra_list);
    }

    getRatio(level: number): number {
        return this.ratios[level - 1];
    }

    getExtra(level: number): number {
        return this.extras[level - 1];
    }
}
