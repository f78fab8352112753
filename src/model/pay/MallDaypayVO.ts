/*
 * Lets a gift be claimed once the `PAID` counter reaches its threshold; the exact amount is
 * enough, so 30 paid satisfies a `needNum` of 30.
 */
import { Counter } from "../../config/ids/Counter";
import type { MallDaypayInforVO } from "../../config/pay/MallDaypayInforVO";
import { ClaimVO } from "../ClaimVO";
import { MarkProxy } from "../mark/MarkProxy";

/** A gift for the money paid today. */
export class MallDaypayVO extends ClaimVO<MallDaypayInforVO> {
    override get canGet(): boolean {
        return MarkProxy.instance.getValue(Counter.PAID) >= this.baseInfo.needNum;
    }
}
