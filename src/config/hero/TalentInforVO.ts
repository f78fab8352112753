import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Ink } from "../../engine/inks";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface TalentInforVORow extends BaseInforVORow {
    /** 1 a battle bonus for heroes of one main attribute, 2 a lord skill */
    func_type: number;
    /** 1: main attribute&attribute; 2: skill id&uses in a battle. */
    func_arg: string;
    /** Talents that need a level first, joined by "&"; 0 = none. */
    open_list: string;
    /** Lord level of each next level, joined by "&". */
    level_list: string;
    /** Talent points of each next level, joined by "&". */
    dot_list: string;
    /** Bonus in percent by level, joined by "&"; only for type 1. */
    arg_list?: string;
    /** x&y on the tree */
    pos: string;
    name?: string;
    /** ###0 is the level's bonus. */
    des?: string;
}

/** A node of the lord's talent tree. */
export class TalentInforVO extends BaseInforVO {
    readonly funcType: number;
    readonly funcArg: snum[];
    readonly openArr: snum[];
    readonly levelArr: snum[];
    readonly dotArr: snum[];
    readonly argArr: snum[] | null;
    readonly pos: { x: number; y: number };
    readonly name: string;
    readonly des: string;

    constructor(row: TalentInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.funcArg = ArrayUtils.stringToSnumArr(row.func_arg);
        this.openArr = ArrayUtils.stringToSnumArr(row.open_list);
        this.levelArr = ArrayUtils.stringToSnumArr(row.level_list);
        this.dotArr = ArrayUtils.stringToSnumArr(row.dot_list);
        this.argArr = row.arg_list ? ArrayUtils.stringToSnumArr(row.arg_list) : null;
        const [x, y] = ArrayUtils.stringToNumArr(row.pos);
        this.pos = { x, y };
        this.name = row.name ?? "";
        this.des = row.des ?? "";
    }

    getParam(index: number): number {
        return this.argArr?.[Math.max(0, index)]?.v ?? 0;
    }

    replaceDes(level: number, color: Ink | null = null): string {
        return TxtUtils.replace(this.des, color, [this.getParam(level - 1)]);
    }
}
