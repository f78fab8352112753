/*
 * Shows one offer as a row of the shop list and reports presses on its buy button. DivinePanel
 * receives them as "btnBuy" together with the offer, and the purchase is made there.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { DivineShopVO } from "../../model/town/DivineShopVO";
import { TapTip } from "../../ui/tips/TapTip";
import { TipID } from "../../ui/tips/TipID";

/** An offer of the diviner's shop. */
export class DivineShopItem extends AScrollItem<DivineShopVO> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNeed: Label;
    declare readonly txtNum: Label;
    declare readonly imgGet: Image;
    declare readonly btnBuy: Button;
    private readonly tip: TapTip<"GOOD">;

    constructor() {
        super("DIVINE_SHOP_ITEM");
        // Bound to the icon once; showData then just swaps the good it describes.
        this.tip = new TapTip(TipID.GOOD, this.imgIcon);
        this.initBtnTouch([this.btnBuy]);
    }

    protected override showData({ baseInfo, hasGet, canGet }: DivineShopVO): void {
        const { rewardVO, price } = baseInfo;
        this.tip.setData(rewardVO.baseInfo);
        this.imgKuang.source = rewardVO.baseInfo.iconKuang;
        this.imgIcon.source = rewardVO.baseInfo.icon;
        this.txtNeed.text = `×${price}`;
        this.txtNum.text = `×${rewardVO.amount}`;
        // A bought offer shows the mark in place of the button. One that is not bought but cannot
        // be had now keeps its button, disabled.
        this.imgGet.visible = hasGet;
        this.btnBuy.visible = !hasGet;
        this.btnBuy.enabled = canGet;
    }
}
