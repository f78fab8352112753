import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { snum } from "../../core/snum";

/** How often a pay offer was bought. */
export class IndentVO {
    readonly status = new snum();

    constructor(readonly baseInfo: IndentInforVO) {}

    get isFinish(): boolean {
        return this.status.v >= this.baseInfo.limitNum;
    }
}
