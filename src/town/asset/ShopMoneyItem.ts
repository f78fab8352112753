/*
 * Draws one good of the premium shop as a tile with icon, name and price. The scroll list hands a
 * good to showData, which updates the tip, the picture and the price together, so a tile can be
 * given another good.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { showGood } from "../../ui/faces";
import { TapTip } from "../../ui/tips/TapTip";
import { TipID } from "../../ui/tips/TipID";

export class ShopMoneyItem extends AScrollItem<GoodInforVO> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtPrice: Label;
    declare readonly btnBuy: Box;
    private readonly tip: TapTip<"GOOD">;

    constructor() {
        super("SHOP_MONEY_ITEM");
        // The tip is bound once to the icon; showData later changes only the good it describes.
        this.tip = new TapTip(TipID.GOOD, this.imgIcon);
        this.initDisplayTouch([this.btnBuy]);
    }

    protected override showData(good: GoodInforVO): void {
        this.tip.setData(good);
        showGood(this, good);
        this.txtPrice.text = String(good.shopPrice);
    }
}
