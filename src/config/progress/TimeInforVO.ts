import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";
import { Countdown } from "../ids/Countdown";
import type { Feature } from "../ids/Feature";

export interface TimeInforVORow extends BaseInforVORow {
    /**
     * 1 energy, 2 divination board, 3 probing towns, 4 divination shop, 5 general tasks, 6 duel rivals, 7 troubles of towns, 8 time box.
     */
    id: number;
    /** Seconds. */
    max: number;
    /** Unlock needed for it to run; 0 = always runs. */
    open?: number;
    /** 1 = starts again each time. */
    loop?: number;
    /** 1 = time away counts. */
    offline?: number;
}

/** A countdown of the game clock. */
export class TimeInforVO extends BaseInforVO {
    declare readonly id: Countdown;
    readonly maxTime: number;
    readonly openID: Feature;
    readonly loop: boolean;
    readonly offline: boolean;

    constructor(row: TimeInforVORow) {
        super(row);
        this.maxTime = num(row.max);
        this.openID = num(row.open) as Feature;
        this.loop = flag(row.loop);
        this.offline = flag(row.offline);
    }

    /** The first time box is ready from the start. */
    get defaultFull(): boolean {
        return this.id === Countdown.TIME_BOX;
    }
}
