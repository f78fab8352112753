import type { RewardVO } from "../../model/good/RewardVO";
import type { BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface RewardInforVORow extends BaseInforVORow {
    /** good id & amount, joined by "|"; equipment gives one fresh piece whatever its amount. */
    list: string;
}

/** A fixed bundle of rewards. */
export class RewardInforVO {
    readonly id: number;
    readonly list: RewardVO[];

    constructor(row: RewardInforVORow) {
        this.id = num(row.id);
        this.list = ParseUtils.newGroupReward(row.list);
    }
}
