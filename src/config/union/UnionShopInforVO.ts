import type { NeedVO } from "../../model/good/NeedVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface UnionShopInforVORow extends BaseInforVORow {
    /** Purchases a week. */
    limit: number;
    /** One good id & amount. */
    reward: string;
    /** One good id & amount. */
    price: string;
}

/** An offer of the guild shop. */
export class UnionShopInforVO extends BaseInforVO {
    readonly limitNum: number;
    readonly reward: RewardVO;
    readonly price: NeedVO;

    constructor(row: UnionShopInforVORow) {
        super(row);
        this.limitNum = num(row.limit);
        this.reward = ParseUtils.newOneReward(row.reward);
        this.price = ParseUtils.newOneNeed(row.price);
    }
}
