import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ParseUtils } from "../ParseUtils";

export interface PetStarInforVORow extends BaseInforVORow {
    /** The kind of pet. */
    id: number;
    /** Chance in percent of star 1 & 2 ..., before stones. */
    rate_list: string;
    /** Costs of a try at star 1, 2 ... joined by ";", each good id & amount joined by "|". */
    need_list: string;
}

/** How a kind of pet gains stars. */
export class PetStarInforVO extends BaseInforVO {
    readonly rateList: snum[];
    readonly needList: NeedVO[][];

    constructor(row: PetStarInforVORow) {
        super(row);
        this.rateList = ArrayUtils.stringToSnumArr(row.rate_list);
        this.needList = ParseUtils.new2DNeed(row.need_list);
    }

    /** The chance of the next star. */
    getRate(star: number): number {
        return this.rateList[star].v;
    }

    getNeedList(star: number): NeedVO[] {
        return this.needList[star];
    }
}
