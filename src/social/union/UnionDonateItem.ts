/*
 * Shows one donation option: its cost, and the experience and merit it brings. The texts are set
 * once in the constructor, since an option is fixed configuration. The row attaches no tap handler
 * itself; UnionDonateUI does that for btnDonate.
 */
import type { DonateInforVO } from "../../config/union/DonateInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";

/** A way to give something to the guild. */
export class UnionDonateItem extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtLabel: Label;
    declare readonly txtExp: Label;
    declare readonly txtMerit: Label;
    declare readonly txtNeed: Label;
    declare readonly btnDonate: Button;

    constructor({ name, exp, meritNum, needVO }: DonateInforVO) {
        super("UNION_DONATE_ITEM");
        // The icon is that of the good to be paid, not of the reward.
        this.imgIcon.source = needVO.baseInfo.icon;
        this.txtLabel.text = name;
        this.txtExp.text = `+${exp}`;
        this.txtMerit.text = `+${meritNum}`;
        this.txtNeed.text = String(needVO.amount);
    }
}
