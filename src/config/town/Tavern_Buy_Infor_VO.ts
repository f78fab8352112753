import type { NeedVO } from "../../model/good/NeedVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface Tavern_Buy_Infor_VORow extends BaseInforVORow {
    /** Weekday of the offer, 0 = Sunday. */
    week?: number;
    /** Purchases a day. */
    limit?: number;
    /** One good id & amount. */
    reward: string;
    /** One good id & amount. */
    price: string;
}

/** An offer of the tavern's stall on one day of the week. */
export class Tavern_Buy_Infor_VO extends BaseInforVO {
    readonly week: number;
    readonly limitNum: number;
    readonly reward: RewardVO;
    readonly price: NeedVO;

    constructor(row: Tavern_Buy_Infor_VORow) {
        super(row);
        this.week = num(row.week);
        this.limitNum = num(row.limit);
        this.reward = ParseUtils.newOneReward(row.reward);
        this.price = ParseUtils.newOneNeed(row.price);
    }
}
