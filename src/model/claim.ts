import type { ClaimVO } from "./ClaimVO";
import { takeOnce } from "./takeOnce";

/** Marks a reward as taken and gives it in one step; false when it is not earned or was taken before. */
export function claim(reward: ClaimVO, showFrame = true): boolean {
    if (!reward.canGet || !takeOnce(reward.status, reward.rewards, showFrame)) return false;
    reward.handleClaim();
    return true;
}
