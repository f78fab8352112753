/*
 * Fills one row of the reward list with the number of stages needed, the goods and the state of
 * the claim.
 */
import { Lang } from "../../config/Lang";
import type { Label } from "../../engine/Label";
import type { FarwarRewardVO } from "../../model/union/FarwarRewardVO";
import { AClaimItem } from "../../ui/items/AClaimItem";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { FarwarText } from "./FarwarText";

/** What the guild's won stages bring to each member. */
export class FarwarRewardItem extends AClaimItem<FarwarRewardVO> {
    declare readonly txtNeed: Label;
    private readonly rewards = new RewardGroup(3, 102, 10, 68, 0.75, false, this);

    constructor() {
        super("UNION_FARWAR_REWARD_ITEM");
        this.rewards.isHide = true;
    }

    protected override showData({ baseInfo: { needNum, rewardArr }, canGet, hasGet }: FarwarRewardVO): void {
        this.txtNeed.text = Lang.load(FarwarText.REWARD_STAGES, null, needNum);
        this.rewards.show(rewardArr);
        // Both flags are read from the reward at this moment, so a claim becomes visible here only
        // when the list is refreshed, as FarwarRewardPanel does.
        this.showClaim({ canGet, hasGet });
    }
}
