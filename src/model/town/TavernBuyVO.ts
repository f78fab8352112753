import type { Tavern_Buy_Infor_VO } from "../../config/town/Tavern_Buy_Infor_VO";
import { snum } from "../../core/snum";
import { TimeProxy } from "../../net/clock/TimeProxy";

/** An offer of the tavern for one day of the week. */
export class TavernBuyVO {
    /** Bought today. */
    readonly cur = new snum();

    constructor(readonly baseInfo: Tavern_Buy_Infor_VO) {}

    get isEmpty(): boolean {
        return this.cur.v >= this.baseInfo.limitNum;
    }

    get isOpen(): boolean {
        return TimeProxy.instance.cur.week === this.baseInfo.week;
    }
}
