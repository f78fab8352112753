import type { DailyInforVO } from "../../config/progress/DailyInforVO";
import { snum } from "../../core/snum";

/** A task of the day. */
export class DailyVO {
    /** How often it was done today. */
    readonly status = new snum();

    constructor(readonly baseInfo: DailyInforVO) {}

    get isFinish(): boolean {
        return this.status.v >= this.baseInfo.total;
    }
}
