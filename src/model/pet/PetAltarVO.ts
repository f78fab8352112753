import type { PetAltarInforVO } from "../../config/pet/PetAltarInforVO";
import { snum } from "../../core/snum";

/** An altar on which pets breed a new one. */
export class PetAltarVO {
    /** The kind to be bred, 0 for none. */
    readonly petID = new snum();
    /** Chance of success in percent. */
    readonly rate = new snum();
    /** Seconds run. */
    readonly curTime = new snum();

    constructor(readonly baseInfo: PetAltarInforVO) {}

    get leftTime(): number {
        return this.baseInfo.needTime - this.curTime.v;
    }

    get hasPet(): boolean {
        return this.petID.v > 0;
    }

    get isRunning(): boolean {
        return this.hasPet && this.leftTime > 0;
    }

    get canBreak(): boolean {
        return this.hasPet && this.leftTime <= 0;
    }
}
