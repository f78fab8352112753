import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Ink } from "../../engine/inks";
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface TrainInforVORow extends BaseInforVORow {
    /** the troop it trains */
    role_id: number;
    /** 0 an attribute, 1 the troop's skill */
    func_type?: number;
    /** The attribute (3 to 15) or the skill. */
    func_arg: number;
    /** Training points of each next level, joined by "&". */
    dot_list: string;
    /** Cost of each next level: groups joined by ";" of good id&amount joined by "|". */
    need_list: string;
    /** Flat and percent bonus by level, joined by "&". */
    att_fix_list?: string;
    att_per_list?: string;
    /** AMRY_TRAIN_ICON number */
    icon_id?: number;
    name?: string;
    /** ###0 is the level's bonus. */
    des?: string;
}

/** One line of a troop's training. */
export class TrainInforVO extends BaseInforVO {
    readonly roleID: number;
    readonly funcType: number;
    readonly funcArg: number;
    readonly dotArr: snum[];
    readonly needArr: NeedVO[][];
    readonly attFix: snum[] | null;
    readonly attPer: snum[] | null;
    readonly iconID: number;
    readonly name: string;
    readonly des: string;

    constructor(row: TrainInforVORow) {
        super(row);
        this.roleID = num(row.role_id);
        this.funcType = num(row.func_type);
        this.funcArg = num(row.func_arg);
        this.dotArr = ArrayUtils.stringToSnumArr(row.dot_list);
        this.needArr = ParseUtils.new2DNeed(row.need_list);
        this.attFix = row.att_fix_list ? ArrayUtils.stringToSnumArr(row.att_fix_list) : null;
        this.attPer = row.att_per_list ? ArrayUtils.stringToSnumArr(row.att_per_list) : null;
        this.iconID = num(row.icon_id);
        this.name = row.name ?? "";
        this.des = row.des ?? "";
    }

    getParam(index: number, isPer: boolean): number {
        return (isPer ? this.attPer : this.attFix)?.[Math.max(0, index)]?.v ?? 0;
    }

    replaceDes(level: number, color: Ink | null = null): string {
        const bonuses: string[] = [];
        if (this.attFix) bonuses.push(String(this.getParam(level - 1, false)));
        if (this.attPer) bonuses.push(`${this.getParam(level - 1, true)}%`);
        return TxtUtils.replace(this.des, color, [bonuses.join("+")]);
    }
}
