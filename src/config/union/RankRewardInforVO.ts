import type { RewardVO } from "../../model/good/RewardVO";
import { ConfigGame } from "../ConfigGame";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface RankRewardInforVORow {
    /** 1 battle rating, 2 bird arena, 3 hell, 4 pets, 100 duels, 200 server boss, 300 solo ladder. */
    type: number;
    /** First and last rank. */
    min: number;
    max: number;
    /** Below type 100 a reward row, else good id & amount joined by "|". */
    reward: number | string;
}

/** What some ranks of a leaderboard receive. */
export class RankRewardInforVO {
    readonly type: number;
    readonly min: number;
    readonly max: number;
    private readonly reward: number | RewardVO[];

    constructor(row: RankRewardInforVORow) {
        this.type = num(row.type);
        this.min = num(row.min);
        this.max = num(row.max);
        this.reward = row.type < 100 ? Number(row.reward) : ParseUtils.newGroupReward(String(row.reward));
    }

    get rewardArr(): RewardVO[] | null {
        return typeof this.reward === "number" ? ConfigGame.instance.getReward(this.reward) : this.reward;
    }
}
