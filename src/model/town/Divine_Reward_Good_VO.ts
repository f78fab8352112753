import type { RewardVO } from "../good/RewardVO";

/** A good that divination brought. */
export class Divine_Reward_Good_VO {
    constructor(
        readonly rewardVO: RewardVO,
        readonly lucky = false,
    ) {}
}
