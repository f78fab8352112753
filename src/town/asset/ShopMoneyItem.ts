import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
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
        this.tip = new TapTip(TipID.GOOD, this.imgIcon);
        this.initDisplayTouch([this.btnBuy]);
    }

    protected override showData(good: GoodInforVO): void {
        this.tip.setData(good);
        this.imgKuang.source = good.iconKuang;
        this.imgIcon.source = good.icon;
        this.txtName.text = good.name;
        this.txtName.textColor = ConstData.COLOR[good.quality];
        this.txtPrice.text = String(good.shopPrice);
    }
}
