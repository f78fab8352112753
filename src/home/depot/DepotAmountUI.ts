/*
 * Shows a stack and the count chosen from it. initilize notes how many are held and starts the
 * count at 1; later changes also go through choose(), which keeps count and its label in step.
 */
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { GoodVO } from "../../model/good/GoodVO";

export class DepotAmountUI extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtLeft: Label;
    declare readonly txtChoose: Label;
    declare readonly btnReduce: Image;
    declare readonly btnAdd: Image;
    declare readonly btnTen: Box;
    declare readonly btnAll: Box;
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;
    /** From 1 to all that are held. */
    count = 1;
    private held = 1;

    constructor() {
        super("DEPOT_AMOUNT_UI");
        this.initCountTouch([this.btnReduce, this.btnAdd]);
        this.initDisplayTouch([this.btnTen, this.btnAll, this.btnClose]);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(text: string, { baseInfo, iconKuang, quality, amount }: GoodVO): void {
        // Set before the call of choose() below, which clamps to it. It is noted once per opening
        // and does not follow the stack afterwards.
        this.held = amount.v;
        this.imgKuang.source = iconKuang;
        this.imgIcon.source = baseInfo.icon;
        this.txtName.text = baseInfo.name;
        this.txtName.textColor = ConstData.COLOR[quality];
        this.txtLeft.text = `×${amount.v}`;
        this.btnOK.text = text;
        this.choose(1);
    }

    choose(count: number): void {
        // With 7 held, 10 becomes 7 and 0 becomes 1. The lower bound is applied last, so the count
        // is at least 1 even if nothing is held.
        this.count = Math.max(1, Math.min(count, this.held));
        this.txtChoose.text = String(this.count);
    }
}
