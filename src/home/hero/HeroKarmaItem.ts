/*
 * Draws one bond in the list of HeroAttUI. Whether the bond is active decides the text colour, the
 * grey background, the tip's picture and its wording, so all of these are set anew for each bond.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { NeedUtils } from "../../model/good/NeedUtils";
import type { KarmaVO } from "../../model/lord/KarmaVO";
import { HeroText } from "./HeroText";

/** A bond between heroes. */
export class HeroKarmaItem extends AScrollItem<KarmaVO> {
    declare readonly txtDes: Label;
    declare readonly txtTip: Label;
    declare readonly imgBG: Image;
    declare readonly imgTip: Image;
    declare readonly imgDot: Image;

    constructor() {
        super("HERO_KARMA_ITEM");
        setTouch(this, "self");
    }

    protected override showData({ isActive, baseInfo }: KarmaVO): void {
        this.txtDes.textFlow = TxtUtils.setColor(baseInfo.des, isActive ? Ink.good : Ink.plain);
        FilterUtils.gray(this.imgBG, !isActive);
        this.imgTip.source = isActive ? "MINI_TIP_GREEN_BG_png" : "MINI_TIP_RED_BG_png";
        this.txtTip.text = Lang.load(isActive ? HeroText.KARMA_ON : HeroText.KARMA_OFF);
        // The dot marks a bond that can be unlocked now: it is still inactive and nothing it needs
        // is lacking. An active bond gets no dot, whatever the lord owns.
        this.imgDot.visible = !isActive && !NeedUtils.isLack(baseInfo.needArr, false);
    }
}
