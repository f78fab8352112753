import type { NeedVO } from "../../model/good/NeedVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface ForgeInforVORow {
    /** The forge level it leads to: 1, 2, 3 ... */
    level: number;
    /** Chance of success in percent. */
    rate?: number;
    /** Hero level needed. */
    limit?: number;
    /** good id & amount, joined by "|" */
    need_list: string;
}

/** One step of forging an equipment slot. */
export class ForgeInforVO {
    readonly level: number;
    readonly rate: number;
    readonly limitLevel: number;
    readonly needList: NeedVO[];

    constructor(row: ForgeInforVORow) {
        this.level = num(row.level);
        this.rate = num(row.rate);
        this.limitLevel = num(row.limit);
        this.needList = ParseUtils.newGroupNeed(row.need_list);
    }
}
