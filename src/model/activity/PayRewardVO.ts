import type { PayRewardInforVO } from "../../config/pay/PayRewardInforVO";
import { ClaimVO } from "../ClaimVO";
import { ActivityProxy } from "./ActivityProxy";

/** A reward for money paid while an activity lasts. */
export class PayRewardVO extends ClaimVO<PayRewardInforVO> {
    override get canGet(): boolean {
        return ActivityProxy.instance.pay.curNum.v >= this.baseInfo.needNum;
    }
}
