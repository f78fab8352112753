/*
 * Draws one collection reward with its text, its goods and its state. The item only shows the
 * state; a press on btnGet is dealt with by the panel, which then has the list handed over again.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { CollectVO } from "../../model/town/CollectVO";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** A reward for a number of heroes of one main attribute. */
export class CollectItem extends AScrollItem<CollectVO> {
    declare readonly btnGet: Button;
    declare readonly imgProcess: Image;
    declare readonly imgFinish: Image;
    declare readonly txtInfor: Label;
    private readonly rewards = new RewardGroup(3, 260, 5, 60, 0.62, false, this);

    constructor() {
        super("COLLECT_ITEM");
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, hasGet, isComplete }: CollectVO): void {
        // Exactly one of the three is visible. hasGet is decisive: a reward that is complete and
        // taken shows imgFinish alone, one that is complete but not taken shows the button, and
        // the rest show imgProcess.
        this.imgFinish.visible = hasGet;
        this.btnGet.visible = isComplete && !hasGet;
        this.imgProcess.visible = !isComplete && !hasGet;
        this.txtInfor.textFlow = baseInfo.des;
        this.rewards.show(baseInfo.rewardArr);
    }
}
