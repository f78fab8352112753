import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { TapTip } from "../../core/ui/tips/TapTip";
import { TipID } from "../../core/ui/tips/TipID";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { DuelShopVO } from "../../model/duel/DuelShopVO";

/** An offer of the duel shop and how many of it are left. */
export class DuelShopItem extends AScrollItem<DuelShopVO> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtNum: Label;
    declare readonly txtLimit: Label;
    declare readonly imgPrice: Image;
    declare readonly txtPrice: Label;
    declare readonly btnBuy: Button;
    private readonly tip: TapTip<"GOOD">;

    constructor() {
        super("SHOP_LIMIT_ITEM");
        this.tip = new TapTip(TipID.GOOD, this.imgIcon);
        this.btnBuy.text = Lang.load(467);
        this.initBtnTouch([this.btnBuy]);
    }

    protected override showData({ baseInfo: { reward, price, limitNum }, cur }: DuelShopVO): void {
        this.tip.setData(reward.baseInfo);
        this.imgKuang.source = reward.baseInfo.iconKuang;
        this.imgIcon.source = reward.baseInfo.icon;
        this.txtNum.text = `×${reward.amount}`;
        this.txtName.text = reward.baseInfo.name;
        this.txtName.textColor = ConstData.COLOR[reward.baseInfo.quality];
        this.txtLimit.text = `${Lang.load(274)}${limitNum - cur.v}/${limitNum}`;
        this.imgPrice.source = price.baseInfo.icon;
        this.txtPrice.text = String(price.amount);
        this.txtPrice.textColor = price.isLack ? 0xff0000 : 0x663300;
    }
}
