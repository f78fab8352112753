import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface SevenInforVORow extends BaseInforVORow {
    /**
     * 1 enemies killed, 2 hero skills, 3 battle items, 4 rating of the ten best heroes, 5 treasures found, 6 level of the path defence,
     * 7 level of the maze, 8 divinations, 9 bird hunts, 10 bird fights won, 11 duels won, 12 grails owned, 13 escorts of grade 2 and up,
     * 14 VIP experience, 15 gifts to NPCs.
     */
    func_type: number;
    total: number;
    /** Reward row. */
    reward: number;
    des?: string;
}

/** A goal of the first seven days. */
export class SevenInforVO extends BaseInforVO {
    readonly funcType: number;
    readonly total: number;
    readonly des: string;
    private readonly rewardID: number;

    constructor(row: SevenInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.total = num(row.total);
        this.rewardID = num(row.reward);
        this.des = row.des ?? "";
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
