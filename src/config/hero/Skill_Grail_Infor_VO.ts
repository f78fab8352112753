import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

/** The id is the skill level it leads to. */
export interface Skill_Grail_Infor_VORow extends BaseInforVORow {
    /** chance of success in percent */
    rate: number;
    /** one good id&amount */
    need_list: string;
}

/** What it takes to raise a grail's skill to a level. */
export class Skill_Grail_Infor_VO extends BaseInforVO {
    readonly rate: number;
    readonly needVO: NeedVO;

    constructor(row: Skill_Grail_Infor_VORow) {
        super(row);
        this.rate = num(row.rate);
        this.needVO = ParseUtils.newOneNeed(row.need_list);
    }

    get needList(): NeedVO[] {
        return [this.needVO];
    }
}
