/*
 * Draws one newcomer pack with its rewards and either a buy button with the price or a note that
 * it was bought. The reward group is created once for the row and filled again for each pack
 * shown.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { IndentVO } from "../../model/good/IndentVO";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** A pack for newcomers. */
export class PayFreshItem extends AScrollItem<IndentVO> {
    declare readonly btnBuy: Button;
    declare readonly groupTip: Box;
    private readonly rewards = new RewardGroup(5, 14, 8, 78, 0.78, false, this);

    constructor() {
        super("PAY_FRESH_ITEM");
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnBuy]);
    }

    protected override showData({ baseInfo, isFinish }: IndentVO): void {
        this.rewards.show(baseInfo.rewardArr);
        // The price is appended as text, so a price of 6 gives the currency text followed by 6.
        this.btnBuy.text = Lang.load(CommonText.YUAN) + baseInfo.price;
        // Both flags are set each time, so a row that is shown again keeps nothing from its former
        // state.
        this.btnBuy.visible = !isFinish;
        this.groupTip.visible = isFinish;
    }
}
