import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ParseUtils } from "../ParseUtils";

/** The id is the skill's. */
export interface Skill_Pet_Infor_VORow extends BaseInforVORow {
    /** Pet level to raise it from level 1, 2, ..., joined by "&". */
    level_list: string;
    /** Cost of the same steps: good id&amount joined by "|". */
    need_list: string;
}

/** What it takes to raise a pet's skill. */
export class Skill_Pet_Infor_VO extends BaseInforVO {
    readonly levelList: snum[];
    readonly needList: NeedVO[];

    constructor(row: Skill_Pet_Infor_VORow) {
        super(row);
        this.levelList = ArrayUtils.stringToSnumArr(row.level_list);
        this.needList = ParseUtils.newGroupNeed(row.need_list);
    }

    getNeedLevel(level: number): number {
        return this.levelList[level - 1].v;
    }

    getNeedVO(level: number): NeedVO {
        return this.needList[level - 1];
    }
}
