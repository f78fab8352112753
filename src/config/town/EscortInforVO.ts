import { MathUtils } from "../../core/utils/MathUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import type { DropInforVO } from "../goods/DropInforVO";
import { Lang } from "../Lang";
import { row } from "../row";

export interface EscortInforVORow extends BaseInforVORow {
    /** From 1: picture "IMG_ESCORT_ICON<n>_png" and name. */
    icon: number;
    /** Grade from 0 to 3: name, colour and price of speeding up. */
    level?: number;
    /** Vassals it takes. */
    team?: number;
    /** Minutes on the road. */
    time?: number;
    /** Events on the road. */
    affair?: number;
    /** Chance in percent that an event cuts the reward. */
    rate?: number;
    /** Least and most percent cut by one event. */
    reduce_min?: number;
    reduce_max?: number;
    /** Drop that is the reward. */
    drop: number;
}

/** A transport that vassals can escort. */
export class EscortInforVO extends BaseInforVO {
    readonly level: number;
    readonly teamNum: number;
    /** Seconds. */
    readonly needTime: number;
    readonly affairNum: number;
    readonly rate: number;
    private readonly iconID: number;
    private readonly reduceMin: number;
    private readonly reduceMax: number;
    private readonly dropID: number;

    constructor(row: EscortInforVORow) {
        super(row);
        this.iconID = num(row.icon);
        this.level = num(row.level);
        this.teamNum = num(row.team);
        this.needTime = 60 * num(row.time);
        this.affairNum = num(row.affair);
        this.rate = num(row.rate);
        this.reduceMin = num(row.reduce_min);
        this.reduceMax = num(row.reduce_max);
        this.dropID = num(row.drop);
    }

    /** A newly drawn cut in percent. */
    get reduce(): number {
        return MathUtils.randomIntWithMax(this.reduceMin, this.reduceMax);
    }

    get dropInfo(): DropInforVO {
        return row("drop", this.dropID);
    }

    get icon(): string {
        return `IMG_ESCORT_ICON${this.iconID}_png`;
    }

    get name(): string {
        return Lang.ESCORT_NAME[this.iconID - 1];
    }
}
