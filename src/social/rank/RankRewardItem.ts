/*
 * Shows one line of the reward table: the ranks it covers and what they get. The reward group is
 * built once, and showData refills it together with the label.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { RankRewardInforVO } from "../../config/union/RankRewardInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Label } from "../../engine/Label";
import { RewardGroup } from "../../ui/items/RewardGroup";

const SHOWN = 3;

/** What a range of ranks receives. */
export class RankRewardItem extends AScrollItem<RankRewardInforVO> {
    declare readonly txtRank: Label;
    private readonly rewards: RewardGroup;

    constructor() {
        super("RANK_REWARD_ITEM");
        this.rewards = new RewardGroup(SHOWN, 156, 8, 72, 0.75, false, this);
        this.rewards.isHide = true;
    }

    protected override showData({ min, max, rewardArr }: RankRewardInforVO): void {
        // A range of one place prints a single number: 1 to 1 gives 1, while 4 to 10 gives 4-10.
        this.txtRank.text = Lang.load(CommonText.PLACE, null, min === max ? min : `${min}-${max}`);
        this.rewards.show(rewardArr);
    }
}
