/*
 * Draws one task's row: its description with the progress below, its rewards, and the claim state,
 * which the inherited showClaim displays.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { Label } from "../../engine/Label";
import type { UnionTaskVO } from "../../model/union/UnionTaskVO";
import { AClaimItem } from "../../ui/items/AClaimItem";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** A task of the day and what it brings. */
export class UnionTaskItem extends AClaimItem<UnionTaskVO> {
    declare readonly txtStatus: Label;
    private readonly rewards = new RewardGroup(3, 378, 10, 70, 0.75, false, this);

    constructor() {
        super("UNION_TASK_ITEM");
        this.rewards.isHide = true;
    }

    protected override showData({ baseInfo: { des, total, rewardArr }, amount, canGet, hasGet }: UnionTaskVO): void {
        // The count sits in the v field of amount, while total is a plain number: 2 of 5 done
        // gives "2/5" on the second line.
        this.txtStatus.text = `${des}\n${Lang.load(CommonText.PROGRESS, null, `${amount.v}/${total}`)}`;
        this.rewards.show(rewardArr);
        this.showClaim({ canGet, hasGet });
    }
}
