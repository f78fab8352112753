import type { VipInforVO } from "../../config/pay/VipInforVO";
import { ClaimVO } from "../ClaimVO";
import { VipProxy } from "./VipProxy";

/** A VIP level and its gift. */
export class VipVO extends ClaimVO<VipInforVO> {
    override get canGet(): boolean {
        return VipProxy.instance.level.v >= this.baseInfo.id;
    }
}
