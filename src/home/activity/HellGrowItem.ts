/*
 * Draws one row of the pass list, with the floor it needs, the reward it pays and the state of its
 * claim button.
 */
import { Lang } from "../../config/Lang";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Label } from "../../engine/Label";
import type { HellGrowVO } from "../../model/activity/HellGrowVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { AClaimItem } from "../../ui/items/AClaimItem";
import { ActivityText } from "./ActivityText";

/** A floor of the pass. */
export class HellGrowItem extends AClaimItem<HellGrowVO> {
    declare readonly txtNeed: Label;
    declare readonly txtReward: Label;

    constructor() {
        super("ACTIVITY_HELL_GROW_ITEM");
    }

    protected override showData({ baseInfo, isOpen, hasGet }: HellGrowVO): void {
        this.txtNeed.text = Lang.load(ActivityText.PASS_FLOOR, null, baseInfo.open.v);
        this.txtReward.text = Lang.load(ActivityText.PASS_REWARD, null, baseInfo.reward.v);
        // Gray marks a pass that is not owned yet, independently of whether the floor is reached.
        // The panel checks ownership again when the button is touched and answers with a message.
        FilterUtils.gray(this.btnGet, !StoreProxy.instance.store.isHellGrow);
        this.showClaim({ canGet: isOpen, hasGet });
    }
}
