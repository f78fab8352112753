import { Counter } from "../../config/ids/Counter";
import type { MarkInforVO } from "../../config/progress/MarkInforVO";
import { snum } from "../../core/snum";

/** A counter: a daily limit, a one-time flag or a running total. */
export class MarkVO {
    readonly cur = new snum();

    constructor(readonly baseInfo: MarkInforVO) {}

    startNew(): void {
        this.cur.setv(this.baseInfo.id === Counter.DAYS_PLAYED ? 1 : 0);
    }

    dailyRefresh(): void {
        this.cur.setv(0);
    }

    /** Does nothing once the maximum is reached, but a single step may exceed it. */
    add(count = 1): void {
        if (!this.isFinish) this.cur.add(count);
    }

    get leftNum(): number {
        return this.maxNum - this.cur.v;
    }

    get isFinish(): boolean {
        return this.maxNum > 0 && this.cur.v >= this.maxNum;
    }

    get leftStr(): string {
        return `${this.leftNum}/${this.maxNum}`;
    }

    get maxNum(): number {
        return this.baseInfo.max;
    }
}
