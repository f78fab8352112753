import type { MallGrowInforVO } from "../../config/pay/MallGrowInforVO";
import { ClaimVO } from "../ClaimVO";
import { AreaProxy } from "../campaign/AreaProxy";

/** A step of the growth fund. */
export class MallGrowVO extends ClaimVO<MallGrowInforVO> {
    get isAreaFinish(): boolean {
        return !!AreaProxy.instance.getVO(this.baseInfo.areaID)?.isFinish;
    }
}
