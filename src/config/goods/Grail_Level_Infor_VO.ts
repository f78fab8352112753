import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ParseUtils } from "../ParseUtils";

export interface Grail_Level_Infor_VORow extends BaseInforVORow {
    /** The grail. */
    id: number;
    /** Costs of level 1, 2 ... joined by ";", each good id & amount joined by "|"; as many as there are levels. */
    need_list: string;
    /** Chances of success in percent of level 1 & 2 ... */
    rate_list: string;
}

/** What levelling up a grail takes. */
export class Grail_Level_Infor_VO extends BaseInforVO {
    private readonly needs: NeedVO[][];
    private readonly rates: number[];

    constructor(row: Grail_Level_Infor_VORow) {
        super(row);
        this.needs = ParseUtils.new2DNeed(row.need_list);
        this.rates = ArrayUtils.stringToNumArr(row.rate_list);
    }

    /** The cost of leaving this level for the next. */
    getNeeds(level: number): NeedVO[] {
        return this.needs[level];
    }

    getRate(level: number): number {
        return this.rates[level];
    }

    get maxLevel(): number {
        return this.needs.length;
    }
}
