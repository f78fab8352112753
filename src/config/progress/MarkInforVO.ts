import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import type { Counter } from "../ids/Counter";

export interface MarkInforVORow extends BaseInforVORow {
    /** The count that finishes it; 0 = none. */
    max?: number;
    /** 1 = starts again each day. */
    daily?: number;
}

/** A counter of something the player does. */
export class MarkInforVO extends BaseInforVO {
    declare readonly id: Counter;
    readonly max: number;
    readonly isDaily: boolean;

    constructor(row: MarkInforVORow) {
        super(row);
        this.max = num(row.max);
        this.isDaily = num(row.daily) > 0;
    }
}
