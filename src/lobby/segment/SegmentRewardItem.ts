/*
 * Shows the name of a segment with its rewards, in a skin chosen by the subclass.
 */
import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Label } from "../../engine/Label";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** What a segment brings a day. */
export abstract class SegmentRewardItem extends AScrollItem<SegmentInforVO> {
    declare readonly txtSeg: Label;
    private readonly rewards: RewardGroup;

    constructor(skin: string) {
        super(skin);
        // Created once per item and attached to it; showData() only fills it again, so changing
        // the data builds no second group.
        this.rewards = new RewardGroup(4, 100, 10, 72, 0.75, false, this);
        this.rewards.isHide = true;
    }

    protected override showData({ name, rewardArr }: SegmentInforVO): void {
        this.txtSeg.text = name;
        this.rewards.show(rewardArr);
    }
}
