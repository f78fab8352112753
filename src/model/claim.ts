import type { ClaimVO } from "./ClaimVO";
import { RewardUtils } from "./good/RewardUtils";

/** Marks a reward as taken and gives it in one step; false when it is not earned or was taken before. */
export function claim(reward: ClaimVO, showFrame = true): boolean {
    if (reward.hasGet || !reward.canGet) return false;
    reward.status.setv(1);
    RewardUtils.addMulti(reward.rewards, showFrame);
    reward.handleClaim();
    return true;
}
