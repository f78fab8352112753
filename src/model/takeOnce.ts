import type { snum } from "../core/snum";
import { RewardUtils } from "./good/RewardUtils";
import type { RewardVO } from "./good/RewardVO";

/** Marks rewards as claimed and grants them in one step; false when they were claimed before. */
export function takeOnce(taken: snum, rewards: RewardVO[], showFrame = true): boolean {
    if (taken.v >= 1) return false;
    taken.setv(1);
    RewardUtils.addMulti(rewards, showFrame);
    return true;
}
