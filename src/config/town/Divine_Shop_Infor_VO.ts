import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface Divine_Shop_Infor_VORow extends BaseInforVORow {
    /** Divination points. */
    price?: number;
    /** Reward row whose first entry is sold. */
    reward: number;
}

/** An offer of the divination shop. */
export class Divine_Shop_Infor_VO extends BaseInforVO {
    readonly price: number;
    private readonly rewardID: number;

    constructor(row: Divine_Shop_Infor_VORow) {
        super(row);
        this.price = num(row.price);
        this.rewardID = num(row.reward);
    }

    get rewardVO(): RewardVO {
        return row("reward", this.rewardID).list[0];
    }
}
