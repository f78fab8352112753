/*
 * Draws one row of the pack shop: the good, the icon of what it costs and the price. The scroller
 * supplies the row through `showData`, which refills the same display objects and the tip, so
 * nothing from the previous row may be left over.
 */
import type { Shop_Pack_Infor_VO } from "../../config/town/Shop_Pack_Infor_VO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { showGood } from "../../ui/faces";
import { TapTip } from "../../ui/tips/TapTip";
import { TipID } from "../../ui/tips/TipID";

/** A battle item and its price. */
export class ShopPackItem extends AScrollItem<Shop_Pack_Infor_VO> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly imgPrice: Image;
    declare readonly txtPrice: Label;
    declare readonly btnBuy: Box;
    private readonly tip: TapTip<"GOOD">;

    constructor() {
        super("SHOP_PACK_ITEM");
        // Created once and attached to the icon; `showData` only changes the good it describes.
        this.tip = new TapTip(TipID.GOOD, this.imgIcon);
        this.initDisplayTouch([this.btnBuy]);
    }

    protected override showData({ goodInfo, price }: Shop_Pack_Infor_VO): void {
        this.tip.setData(goodInfo);
        showGood(this, goodInfo);
        this.imgPrice.source = price.baseInfo.icon;
        this.txtPrice.text = String(price.amount);
    }
}
