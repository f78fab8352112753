import type { PayRewardInforVO } from "../../config/pay/PayRewardInforVO";
import { snum } from "../../core/snum";
import { ActivityProxy } from "./ActivityProxy";

/** A reward for money paid while an activity lasts. */
export class PayRewardVO {
    readonly status = new snum();

    constructor(readonly baseInfo: PayRewardInforVO) {}

    get hasGet(): boolean {
        return this.status.v >= 1;
    }

    get canGet(): boolean {
        return ActivityProxy.instance.pay.curNum.v >= this.baseInfo.needNum;
    }
}
