import type { Drop } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { RewardUtils } from "./RewardUtils";
import type { RewardVO } from "./RewardVO";

/** Rolls a drop and gives what comes out; whoever asks only shows it. */
export function grant(drop: Drop): RewardVO[] {
    const rewards = row("drop", drop).countReward();
    RewardUtils.addMulti(rewards, false);
    return rewards;
}
