/*
 * Opens a step of the fund when its area is won and the store has `isGrow` set; neither alone is
 * enough.
 */
import { Good } from "../../config/ids/Good";
import type { MallGrowInforVO } from "../../config/pay/MallGrowInforVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { ClaimVO } from "../ClaimVO";
import { AreaProxy } from "../campaign/AreaProxy";
import { RewardVO } from "../good/RewardVO";

/** A step of the growth fund. */
export class MallGrowVO extends ClaimVO<MallGrowInforVO> {
    /**
     * An area that isn't found counts as not won.
     */
    get isAreaFinish(): boolean {
        return !!AreaProxy.instance.getVO(this.baseInfo.areaID)?.isFinish;
    }

    override get canGet(): boolean {
        return this.isAreaFinish && StoreProxy.instance.store.isGrow;
    }

    /**
     * Builds the ingot reward from the row's amount at each read, so two reads give separate
     * objects.
     */
    override get rewards(): RewardVO[] {
        return [new RewardVO(Good.INGOT, this.baseInfo.rewardNum)];
    }
}
