import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface CombineInforVORow extends BaseInforVORow {
    /** The good made. */
    id: number;
    /** Tab of the crafting screen, 1 or 2. */
    label?: number;
    /** 1 = shown once the affection of the crafting NPC has unlocked it. */
    lock?: number;
    /** Cost of one: good id & amount, joined by "|". */
    need_list: string;
}

/** How a good is crafted from others. */
export class CombineInforVO extends BaseInforVO {
    readonly label: number;
    readonly isLock: boolean;
    readonly needList: NeedVO[];

    constructor(row: CombineInforVORow) {
        super(row);
        this.label = num(row.label);
        this.isLock = flag(row.lock);
        this.needList = ParseUtils.newGroupNeed(row.need_list);
    }
}
