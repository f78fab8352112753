import type { SoloInforVO } from "../../config/pet/SoloInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { RewardGroup } from "../../core/ui/items/RewardGroup";
import type { Label } from "../../engine/Label";

export class SoloRewardItem extends AScrollItem<SoloInforVO> {
    declare readonly txtSeg: Label;
    private readonly rewards = new RewardGroup(4, 100, 10, 72, 0.75, false, this);

    constructor() {
        super("SOLO_REWARD_ITEM");
        this.rewards.isHide = true;
    }

    protected override showData({ name, rewardArr }: SoloInforVO): void {
        this.txtSeg.text = name;
        this.rewards.show(rewardArr);
    }
}
