/*
 * Draws one goal of the list: its text, its progress as figures and as a bar, its rewards and the
 * state of its claim. showData() sets all of these from the goal it is given, so an item holds
 * nothing over from an earlier goal.
 */
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { SevenVO } from "../../model/task/SevenVO";
import { AClaimItem } from "../../ui/items/AClaimItem";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** A goal and how far it is reached. */
export class SevenItem extends AClaimItem<SevenVO> {
    declare readonly txtStatus: Label;
    declare readonly txtBar: Label;
    declare readonly imgBar: Image;
    protected override readonly takenSign = "IMG_TIP_FINISH_png";
    private readonly rewards = new RewardGroup(3, 284, 9, 74, 0.78, false, this);

    constructor() {
        super("SEVEN_ITEM");
        this.rewards.isHide = true;
    }

    protected override showData({ baseInfo, curAmount, canGet, hasGet }: SevenVO): void {
        const { des, total, rewardArr } = baseInfo;
        this.txtStatus.text = des;
        this.txtBar.text = `${curAmount}/${total}`;
        // Capped at full width: 3 of 4 gives 0.75, while 6 of 4 stays at 1 although the text
        // beside it reads 6/4.
        this.imgBar.scale.x = Math.min(1, curAmount / total);
        this.rewards.show(rewardArr);
        this.showClaim({ canGet, hasGet });
    }
}
