import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

/** The id is the skill level it leads to. */
export interface Skill_Hero_Infor_VORow extends BaseInforVORow {
    /** hero level */
    need_level?: number;
    /** one good id&amount */
    need_list: string;
}

/** What it takes to raise a hero's skill to a level. */
export class Skill_Hero_Infor_VO extends BaseInforVO {
    readonly needLevel: number;
    readonly needVO: NeedVO;

    constructor(row: Skill_Hero_Infor_VORow) {
        super(row);
        this.needLevel = num(row.need_level);
        this.needVO = ParseUtils.newOneNeed(row.need_list);
    }
}
