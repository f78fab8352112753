import type { ClaimVO } from "./ClaimVO";
import { takeOnce } from "./takeOnce";

/** Claims a reward in one step; false when it is not earned or was claimed before. */
export function claim(reward: ClaimVO, showFrame = true): boolean {
    if (!reward.canGet || !takeOnce(reward.status, reward.rewards, showFrame)) return false;
    reward.handleClaim();
    return true;
}
