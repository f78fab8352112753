/*
 * Draws one limited pack with its rewards, its price and the purchases left. The buy button gives
 * way to groupBuy when the pack is used up.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { IndentVO } from "../../model/good/IndentVO";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** A limited pack. */
export class MallLimitItem extends AScrollItem<IndentVO> {
    declare readonly txtPrice: Label;
    declare readonly txtName: Label;
    declare readonly btnBuy: Button;
    declare readonly groupBuy: Box;
    private readonly rewards = new RewardGroup(3, 0, 72, 58, 0.68, true, this);

    constructor() {
        super("MALL_LIMIT_ITEM");
        this.initBtnTouch([this.btnBuy]);
    }

    protected override showData({ baseInfo, status, isFinish }: IndentVO): void {
        const { name, price, rewardArr, limitNum } = baseInfo;
        this.txtName.text = name;
        this.txtPrice.text = Lang.load(CommonText.YUAN) + price;
        this.rewards.show(rewardArr);
        this.btnBuy.visible = !isFinish;
        // Counts down what is left: with a limit of 5 and a status of 2 the button reads 3/5,
        // followed by the buy text.
        this.btnBuy.text = `${limitNum - status.v}/${limitNum}${Lang.load(CommonText.BUY)}`;
        // The opposite of the button's visibility, so one of the two is seen at a time.
        this.groupBuy.visible = isFinish;
    }
}
