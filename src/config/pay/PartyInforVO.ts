import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ConfigGame } from "../ConfigGame";

export interface PartyInforVORow extends BaseInforVORow {
    /** The product it is bought as. */
    id: number;
    /** Reward rows of day 1 & ... & 7. */
    reward_list: string;
}

/** A party pack: bought once, it gives something for several days. */
export class PartyInforVO extends BaseInforVO {
    private readonly rewards: number[];

    constructor(row: PartyInforVORow) {
        super(row);
        this.rewards = ArrayUtils.stringToNumArr(row.reward_list);
    }

    /** Day 1 has the index 0. */
    getReward(index: number): RewardVO[] | null {
        return ConfigGame.instance.getReward(this.rewards[index]);
    }
}
