import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface PetSoulInforVORow extends BaseInforVORow {
    name?: string;
    /** Picture "PET_SOUL_ICON<n>_png". */
    icon?: number;
    /** Attribute it adds, 3 to 15. */
    att_id: number;
    /** Value at level 1 & 2 ...; as many as there are levels. */
    att_list: string;
    /** Pet level needed for level 1 & 2 ... */
    level_list: string;
    /** Costs of level 1, 2 ... joined by ";", each good id & amount joined by "|". */
    need_list: string;
}

/** A soul that a pet can raise. */
export class PetSoulInforVO extends BaseInforVO {
    readonly name: string;
    readonly attID: number;
    readonly attList: snum[];
    readonly levelList: snum[];
    readonly needList: NeedVO[][];
    private readonly iconID: number;

    constructor(row: PetSoulInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.iconID = num(row.icon);
        this.attID = num(row.att_id);
        this.attList = ArrayUtils.stringToSnumArr(row.att_list);
        this.levelList = ArrayUtils.stringToSnumArr(row.level_list);
        this.needList = ParseUtils.new2DNeed(row.need_list);
    }

    /** From level 1. */
    getAttValue(level: number): number {
        return this.attList[level - 1].v;
    }

    /** The cost of leaving this level for the next. */
    getNeedList(level: number): NeedVO[] {
        return this.needList[level];
    }

    get icon(): string {
        return `PET_SOUL_ICON${this.iconID}_png`;
    }
}
