/*
 * Shows a town's trouble with one of two ways out: paying a good, or dealing with robbers by going
 * there or sweeping. The kind of trouble decides which group of controls is visible, and only that
 * group is filled. All three buttons are registered once in the constructor, whichever group is in
 * use.
 */
import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { canBuyOff } from "../../model/town/govern";
import type { TownVO } from "../../model/town/TownVO";

/**
 * A trouble with this funcType is ended by paying its good; any other value shows the robber
 * controls.
 */
const FEE = 2;

/** A town's trouble and what ends it. */
export class MansionTroubleItem extends AScrollItem<TownVO> {
    declare readonly txtName: Label;
    declare readonly txtTrouble: Label;
    declare readonly groupUse: Box;
    declare readonly imgKuang: Image;
    declare readonly imgNeed: Image;
    declare readonly txtNeed: Label;
    declare readonly btnUse: Button;
    declare readonly groupRob: Box;
    declare readonly txtRobNeed: Label;
    declare readonly btnRobGo: Button;
    declare readonly btnRobSweep: Button;

    constructor() {
        super("MANSION_TROUBLE_ITEM");
        this.initBtnTouch([this.btnRobGo, this.btnRobSweep, this.btnUse]);
    }

    protected override showData({ name, troubleInfo }: TownVO): void {
        // The assertion rests on the list holding only towns with a trouble; a town without one
        // would fail on the next line.
        const trouble = troubleInfo!;
        const isFee = trouble.funcType === FEE;
        this.txtName.text = name;
        this.txtTrouble.text = trouble.des;
        // Both groups are set on each call, so an item given another kind of trouble does not keep
        // the old controls.
        this.groupUse.visible = isFee;
        this.groupRob.visible = !isFee;
        if (isFee) {
            const { icon, iconKuang } = GoodProxy.instance.row(trouble.goodID);
            this.imgKuang.source = iconKuang;
            this.imgNeed.source = icon;
            showPrice(this.txtNeed, trouble.goodID, trouble.amount);
        } else {
            showPrice(this.txtRobNeed, Good.INGOT, DefineData.ROB_SWEEP_NEED.v);
            // Gray only marks the state here; the panel asks canBuyOff again when the button is
            // tapped.
            FilterUtils.gray(this.btnRobSweep, !canBuyOff());
        }
    }
}

function showPrice(label: Label, good: Good, amount: number): void {
    // Writes the price and colors it by stock: with an amount of 10, owning 10 counts as enough
    // and 9 as lacking.
    label.text = `×${amount}`;
    label.textColor = GoodProxy.instance.getNum(good) >= amount ? Ink.good : Ink.lack;
}
