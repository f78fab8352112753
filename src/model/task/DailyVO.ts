/** A task of the day. */
export class DailyVO {
    /** How often it was done today. */
    readonly status = new snum();

    constructor(readonly baseInfo: DailyInforVO) {}

    get isFinish(): boolean {
        return this.status.v >= this.baseInfo.total;
    }
}
