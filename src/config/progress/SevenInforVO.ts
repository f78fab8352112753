import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface SevenInforVORow extends RewardedInforVORow {
    /**
     * 1 enemies killed, 2 hero skills, 3 battle items, 4 rating of the ten best heroes, 5 treasures found, 6 level of the path defence,
     * 7 level of the maze, 8 divinations, 9 bird hunts, 10 bird fights won, 11 duels won, 12 grails owned, 13 escorts of grade 2 and up,
     * 14 VIP experience, 15 gifts to NPCs.
     */
    func_type: number;
    total: number;
    des?: string;
}

/** A goal of the first seven days. */
export class SevenInforVO extends RewardedInforVO {
    readonly funcType: number;
    readonly total: number;
    readonly des: string;

    constructor(row: SevenInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.total = num(row.total);
        this.des = row.des ?? "";
    }
}
