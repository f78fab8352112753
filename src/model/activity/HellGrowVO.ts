/*
 * A reward can be claimed once its floor is finished and the store has the growth pass; isOpen
 * tests the floor alone, canGet tests both, and the reward itself is a single entry of ingots.
 */
import type { Hell_Grow_Infor_VO } from "../../config/campaign/Hell_Grow_Infor_VO";
import { Good } from "../../config/ids/Good";
import { StoreProxy } from "../../net/store/StoreProxy";
import { ClaimVO } from "../ClaimVO";
import { RewardVO } from "../good/RewardVO";
import { HellProxy } from "../unlock/HellProxy";

/** A reward of the growth pass for a floor of the tower of hell. */
export class HellGrowVO extends ClaimVO<Hell_Grow_Infor_VO> {
    get isOpen(): boolean {
        return HellProxy.instance.isFinish(this.baseInfo.open.v);
    }

    override get canGet(): boolean {
        return this.isOpen && StoreProxy.instance.store.isHellGrow;
    }

    override get rewards(): RewardVO[] {
        return [new RewardVO(Good.INGOT, this.baseInfo.reward.v)];
    }
}
