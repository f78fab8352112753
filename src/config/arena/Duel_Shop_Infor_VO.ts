/*
 * Describes one offer of the duel shop: the goods, their price and the daily limit, all converted
 * from the raw row once, when it is constructed.
 */
import { NeedVO } from "../../model/good/NeedVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { Good } from "../ids/Good";
import { ParseUtils } from "../ParseUtils";

export interface Duel_Shop_Infor_VORow extends BaseInforVORow {
    /** Purchases a day. */
    limit: number;
    /** One good id & amount. */
    reward: string;
    /** Duel coins. */
    price: number;
}

/** An offer of the duel shop. */
export class Duel_Shop_Infor_VO extends BaseInforVO {
    readonly limitNum: number;
    readonly reward: RewardVO;
    readonly price: NeedVO;

    constructor(row: Duel_Shop_Infor_VORow) {
        super(row);
        this.limitNum = num(row.limit);
        // The cell holds a single record, so "12&3" grants 3 of good 12; a "|" list would need
        // newGroupReward.
        this.reward = ParseUtils.newOneReward(row.reward);
        // The row gives only a number; the currency is fixed here.
        this.price = new NeedVO(Good.DUEL_COIN, row.price);
    }
}
