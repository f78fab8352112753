import type { RewardVO } from "../../model/good/RewardVO";
import { num } from "../cells";
import { row } from "../row";

export interface Duel_Box_Infor_VORow {
    /** Duels won today, rising; it is also the chest's id. */
    need: number;
    /** Reward row. */
    reward: number;
}

/** A chest for the duels won in a day. */
export class Duel_Box_Infor_VO {
    readonly id: number;
    private readonly rewardID: number;

    constructor(row: Duel_Box_Infor_VORow) {
        this.id = num(row.need);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
