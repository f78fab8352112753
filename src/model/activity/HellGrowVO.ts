import type { Hell_Grow_Infor_VO } from "../../config/campaign/Hell_Grow_Infor_VO";
import { ClaimVO } from "../ClaimVO";
import { HellProxy } from "../unlock/HellProxy";

/** A reward of the growth pass for a stage of the hell ladder. */
export class HellGrowVO extends ClaimVO<Hell_Grow_Infor_VO> {
    get isOpen(): boolean {
        return HellProxy.instance.isFinish(this.baseInfo.open.v);
    }
}
