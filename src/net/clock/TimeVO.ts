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

    /** A looping countdown starts again one second after it is full, and what is left over counts on. */
    add(seconds: number): void {
        const { id, loop, maxTime } = this.baseInfo;
        if (!this.isOpen || (!loop && this.leftTime <= 0)) return;
        this.cur.add(seconds);
        const rounds = loop ? Math.floor(this.cur.v / (maxTime + 1)) : Number(this.leftTime <= 0);
        if (loop) this.cur.reduce(rounds * (maxTime + 1));
        if (rounds) TimeUtils.onTimeout(id, rounds);
    }
}
