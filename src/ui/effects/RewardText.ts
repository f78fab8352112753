/*
 * Lays out an icon and a text as one centred line for a reward. The line is filled anew by
 * `initilize`, so one view can serve many rewards.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

const GAP = 8;

/** A line that says what was won. */
export class RewardText extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtInfor: Label;

    constructor() {
        super("REWARD_TEXT", false, 200, 40, false);
        setTouch(this, "none");
    }

    initilize(good: GoodInforVO, amount: number): void {
        this.visible = true;
        this.imgIcon.source = good.icon;
        this.txtInfor.text = `${good.name}×${amount}`;
        this.txtInfor.textColor = ConstData.COLOR[good.quality];
        // Needs the icon and text set above, as it uses their sizes. With widths of 200 for the
        // line, 40 for the icon and 92 for the text, the icon stands at 30 and the text at 78.
        this.imgIcon.x = (this.width - this.imgIcon.width - GAP - this.txtInfor.textWidth) / 2;
        this.txtInfor.x = this.imgIcon.x + this.imgIcon.width + GAP;
    }
}
