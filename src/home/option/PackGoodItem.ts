/*
 * Shows one chosen good with its frame and counts, or a bare frame when initData gets null.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { GoodVO } from "../../model/good/GoodVO";

/** A place for a good that the lord takes along. */
export class PackGoodItem extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNum: Label;
    declare readonly txtLabel: Label;
    data: GoodVO | null = null;

    constructor() {
        super("GOOD_ITEM");
        this.txtLabel.removeFromParent();
        setTouch(this, "self");
    }

    initData(good: GoodVO | null): void {
        // Null marks an empty place; PackUI reads this field on a tap to learn which good to
        // remove.
        this.data = good;
        this.txtNum.visible = this.imgIcon.visible = !!good;
        this.imgKuang.source = good?.iconKuang ?? "GOOD_COLOR_KUANG0_png";
        if (!good) return;
        this.imgIcon.source = good.baseInfo.icon;
        // Uses per battle before the amount owned: 2 uses and 30 owned read "2/30".
        this.txtNum.text = `${good.baseInfo.uses}/${good.amount.v}`;
    }
}
