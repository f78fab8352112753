/*
 * Fills one row of the chest list with the wins needed, the rewards and the state of the claim,
 * all taken from a single DuelBoxVO.
 */
import { Lang } from "../../config/Lang";
import type { Label } from "../../engine/Label";
import type { DuelBoxVO } from "../../model/duel/DuelBoxVO";
import { AClaimItem } from "../../ui/items/AClaimItem";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { DuelText } from "./DuelText";

/** A chest and the wins that open it. */
export class DuelBoxItem extends AClaimItem<DuelBoxVO> {
    declare readonly txtNeed: Label;
    private readonly rewards = new RewardGroup(3, 102, 10, 68, 0.75, false, this);

    constructor() {
        super("DUEL_BOX_ITEM");
        this.rewards.isHide = true;
    }

    /**
     * The id of a chest is also the number of wins it needs, so the chest with id 5 asks for 5
     * wins.
     */
    protected override showData({ baseInfo, hasGet, canGet }: DuelBoxVO): void {
        this.txtNeed.text = Lang.load(DuelText.BOX_WINS, null, baseInfo.id);
        this.rewards.show(baseInfo.rewardArr);
        this.showClaim({ canGet, hasGet });
    }
}
