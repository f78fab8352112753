import type { Drop } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { RewardUtils } from "./RewardUtils";
import type { RewardVO } from "./RewardVO";

/** Rolls a drop and grants the result; the caller only has to show it. */
export function grant(drop: Drop): RewardVO[] {
    const rewards = row("drop", drop).countReward();
    RewardUtils.addMulti(rewards, false);
    return rewards;
}
