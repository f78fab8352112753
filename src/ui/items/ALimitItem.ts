/*
 * Draws one offer of a shop as a scrolling row with the good, its amount, the number left and the
 * price. The constructor prepares what stays the same for the row, namely the tooltip on the icon
 * and the buy button. With each offer showData then writes the parts that depend on it, so one row
 * can show different offers in turn.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { snum } from "../../core/snum";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import type { NeedVO } from "../../model/good/NeedVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { showGood } from "../faces";
import { TapTip } from "../tips/TapTip";
import { TipID } from "../tips/TipID";
import { UiText } from "../UiText";

/**
 * The least that the row needs to know of an offer; T may carry more. The count in cur is
 * subtracted from limitNum, so it stands for the part of the limit already used.
 */
interface Offer {
    readonly cur: snum;
    readonly baseInfo: { readonly reward: RewardVO; readonly price: NeedVO; readonly limitNum: number };
}

/** An offer that a shop sells a limited number of times. */
export abstract class ALimitItem<T extends Offer> extends AScrollItem<T> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtNum: Label;
    declare readonly txtLimit: Label;
    declare readonly imgPrice: Image;
    declare readonly txtPrice: Label;
    declare readonly btnBuy: Button;
    /**
     * Made once for the icon and given new data with each offer.
     */
    private readonly tip: TapTip<"GOOD">;

    constructor() {
        super("SHOP_LIMIT_ITEM");
        this.tip = new TapTip(TipID.GOOD, this.imgIcon);
        this.initBtnTouch([this.btnBuy]);
        tapOnce(this.btnBuy);
    }

    protected override showData({ baseInfo: { reward, price, limitNum }, cur }: T): void {
        this.tip.setData(reward.baseInfo);
        showGood(this, reward.baseInfo);
        this.txtNum.text = `×${reward.amount}`;
        // With a limit of 5 and a cur of 2, the label is followed by 3/5.
        this.txtLimit.text = `${Lang.load(UiText.LEFT)}${limitNum - cur.v}/${limitNum}`;
        this.imgPrice.source = price.baseInfo.icon;
        this.txtPrice.text = String(price.amount);
        // The shortage is read at this moment, so a later change of isLack shows only after the
        // next showData.
        this.txtPrice.textColor = price.isLack ? Ink.bad : Ink.price;
    }
}
