import type { DjtInforVO } from "../../config/campaign/DjtInforVO";
import { snum } from "../../core/snum";

/** One of today's challengers, with the two who fight beside him. */
export class DJT_Hero_VO {
    /** 1 once beaten. */
    readonly status = new snum();

    constructor(
        readonly baseInfo: DjtInforVO,
        readonly otherArr: number[],
    ) {}
}
