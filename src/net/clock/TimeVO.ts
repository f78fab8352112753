import type { TimeInforVO } from "../../config/progress/TimeInforVO";
import { snum } from "../../core/snum";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { TimeUtils } from "./TimeUtils";

/** A countdown that runs while its feature is open. */
export class TimeVO {
    /** Seconds counted. */
    readonly cur = new snum();

    constructor(readonly baseInfo: TimeInforVO) {}

    get leftTime(): number {
        return this.baseInfo.maxTime - this.cur.v;
    }

    get isOpen(): boolean {
        const { openID } = this.baseInfo;
        return openID <= 0 || UnlockProxy.instance.isOpen(openID);
    }

    setMaxValue(): void {
        this.cur.setv(this.baseInfo.maxTime);
    }

    /** A looping countdown restarts one step after it is full; surplus time is lost. */
    add(seconds: number): void {
        if (!this.isOpen) return;
        const { id, loop } = this.baseInfo;
        const full = this.leftTime <= 0;
        if (full && !loop) return;
        if (full) this.cur.setv(0);
        else this.cur.add(seconds);
        if (full || (!loop && this.leftTime <= 0)) TimeUtils.onTimeout(id);
    }
}
