import type { snum } from "../core/snum";
import { RewardUtils } from "./good/RewardUtils";
import type { RewardVO } from "./good/RewardVO";

/** Marks rewards as taken and gives them in one step; false when they were taken before. */
export function takeOnce(taken: snum, rewards: RewardVO[], showFrame = true): boolean {
    if (taken.v >= 1) return false;
    taken.setv(1);
    RewardUtils.addMulti(rewards, showFrame);
    return true;
}
