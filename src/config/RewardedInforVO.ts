/*
 * Adds a reward to a configuration row by keeping only the reward's id and looking the entries up
 * when they are read.
 */
import type { RewardVO } from "../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "./BaseInforVO";
import { num } from "./cells";
import { row } from "./row";

export interface RewardedInforVORow extends BaseInforVORow {
    /** Reward row. */
    reward: number;
}

/** A row that promises a reward. */
export class RewardedInforVO extends BaseInforVO {
    private readonly rewardID: number;

    constructor(row: RewardedInforVORow) {
        super(row);
        // Inside the constructor "row" is the parameter and hides the imported lookup, which the
        // getter below uses.
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
