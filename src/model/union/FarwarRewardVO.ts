import type { FarwarRewardInforVO } from "../../config/union/FarwarRewardInforVO";
import { ClaimVO } from "../ClaimVO";
import { FarwarProxy } from "./FarwarProxy";

/** A reward for the stages that the guild has won today. */
export class FarwarRewardVO extends ClaimVO<FarwarRewardInforVO> {
    override get canGet(): boolean {
        return !this.hasGet && FarwarProxy.instance.finishNum.v >= this.baseInfo.needNum;
    }
}
