import type { Hell_Grow_Infor_VO } from "../../config/campaign/Hell_Grow_Infor_VO";
import { snum } from "../../core/snum";
import { HellProxy } from "../unlock/HellProxy";

/** A reward of the growth pass for a stage of the hell ladder. */
export class HellGrowVO {
    readonly status = new snum();

    constructor(readonly baseInfo: Hell_Grow_Infor_VO) {}

    get hasGet(): boolean {
        return this.status.v >= 1;
    }

    get isOpen(): boolean {
        return HellProxy.instance.isFinish(this.baseInfo.open.v);
    }
}
