import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { num } from "../cells";
import type { Buff } from "../ids/Buff";

export interface BuffInforVORow {
    /** 100 to 199 good, from 200 harmful */
    id: number;
    /** 1 replaces a running one, 2 is added only when none runs, else they stack. */
    type?: number;
    /** popped over the unit when it starts */
    tip?: string;
    /** Seconds between its steps; 0 = every frame. */
    interval?: number;
    /** Clip number in SEQ_BUFF; 0 = the buff's id. */
    animate?: number;
    /** Where its clip stands: 1 in front, 0 behind&1 at the feet, 2 half way up, 3 on top. */
    skin?: string;
}

/** A passing change to a unit, good or bad. */
export class BuffInforVO {
    readonly id: Buff;
    readonly type: number;
    readonly tip: string | null;
    readonly interval: number;
    readonly animateID: number;
    readonly skinArg: number[] | null;
    readonly isBad: boolean;

    constructor(row: BuffInforVORow) {
        this.id = num(row.id) as Buff;
        this.type = num(row.type);
        this.tip = row.tip || null;
        this.interval = num(row.interval);
        this.animateID = num(row.animate) > 0 ? num(row.animate) : this.id;
        this.skinArg = row.skin ? ArrayUtils.stringToNumArr(row.skin) : null;
        this.isBad = Math.floor(this.id / 100) >= 2;
    }
}
