import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";

export interface Vip_Func_Infor_VORow extends BaseInforVORow {
    /** Parameter at VIP level 1 & 2 ... */
    arg_list: string;
    /** "###0" stands for the parameter. */
    des?: string;
    title?: string;
}

/** An advantage that VIP levels bring. */
export class Vip_Func_Infor_VO extends BaseInforVO {
    readonly title: string;
    private readonly args: number[];
    private readonly des: string;

    constructor(row: Vip_Func_Infor_VORow) {
        super(row);
        this.args = ArrayUtils.stringToNumArr(row.arg_list);
        this.des = row.des ?? "";
        this.title = row.title ?? "";
    }

    /** From level 1. */
    getParam(level: number): number {
        return this.args[level - 1];
    }

    /** Whether the level is the first to have it. */
    checkNew(level: number): boolean {
        return this.getParam(level) > 0 && (level <= 1 || this.getParam(level - 1) <= 0);
    }

    replaceDes(level: number): string {
        return TxtUtils.replace(this.des, null, [this.getParam(level)]);
    }
}
