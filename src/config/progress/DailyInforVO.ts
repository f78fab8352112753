import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import type { DailyGoal } from "../ids/Progress";

export interface DailyInforVORow extends BaseInforVORow {
    /**
     * The action that advances it: 1 cloud save, 2 hero levelled, 3 forging, 4 tax, 5 town probed, 6 energy bought, 7 mission, 8 troops
     * upgraded, 9 tavern, 10 item shop, 11 crafting, 12 bird hunt, 13 escort, 14 divination, 15 payment, 16 quiz dungeon, 17 hero trial.
     */
    id: number;
    func_type?: number;
    /** The count that finishes it. */
    total: number;
    /** Daily points, also VIP experience. */
    score?: number;
    des?: string;
}

/** A task of each day. */
export class DailyInforVO extends BaseInforVO {
    declare readonly id: DailyGoal;
    readonly funcType: number;
    readonly total: number;
    readonly score: number;
    readonly des: string;

    constructor(row: DailyInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.total = num(row.total);
        this.score = num(row.score);
        this.des = row.des ?? "";
    }
}
