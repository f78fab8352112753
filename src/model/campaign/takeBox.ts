import { RewardUtils } from "../good/RewardUtils";
import type { StarAreaVO } from "./StarAreaVO";

/** Claims one of the area's boxes in one step; false when it is not earned or was claimed before. */
export function takeBox(area: StarAreaVO, box: number): boolean {
    if (!area.starComplete(box) || area.starHasGet(box)) return false;
    area.setStarGet(box);
    RewardUtils.addMulti(area.baseInfo.getReward(box), true);
    return true;
}
