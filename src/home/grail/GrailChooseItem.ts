/*
 * Draws one row of the grail chooser and shows whether the hero being served can wear that grail.
 * The hero does not come with the row's data: he is read from GrailChooseUI.CHOOSE_HERO, which has
 * to be set before rows are drawn. The level and attribute tests decide both the colour of the
 * requirement text and whether the button is greyed.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { GrailVO } from "../../model/grail/GrailVO";
import { TapTip } from "../../ui/tips/TapTip";
import { TipID } from "../../ui/tips/TipID";
import { withLevel } from "../../ui/tips/withLevel";
import { GrailChooseUI } from "./GrailChooseUI";

/** A grail of the bag with what it asks of a wearer. */
export class GrailChooseItem extends AScrollItem<GrailVO> {
    declare readonly imgIcon: Image;
    declare readonly imgKuang: Image;
    declare readonly txtName: Label;
    declare readonly txtLimit: Label;
    declare readonly btnOn: Button;
    private readonly tip: TapTip<"GRAIL_BAG">;

    constructor() {
        super("GRAIL_CHOOSE_ITEM");
        // Made after super(), because it needs the icon that the layout supplies.
        this.tip = new TapTip(TipID.GRAIL_BAG, this.imgIcon);
        this.initDisplayTouch([this.btnOn]);
    }

    protected override showData(grail: GrailVO): void {
        const { baseInfo, level, owner } = grail;
        const hero = GrailChooseUI.CHOOSE_HERO;
        // Reaching the limit exactly is enough: a level 40 hero may wear a grail that asks for 40.
        const grown = hero.level.v >= baseInfo.lvLimit;
        const suited = grail.suits(hero);
        this.tip.setData(grail);
        this.imgIcon.source = baseInfo.icon;
        this.imgKuang.source = baseInfo.iconKuang;
        this.txtName.text = withLevel(baseInfo.name, level.v);
        this.txtName.textColor = ConstData.COLOR[baseInfo.quality];
        const limits = [limit(Lang.load(CommonText.NEEDS_LEVEL, null, baseInfo.lvLimit), grown)];
        // A negative attLimit means no attribute is asked for, so the line is left out; 0 is a
        // real value and keeps it.
        if (baseInfo.attLimit >= 0) limits.push(limit(Lang.load(CommonText.NEEDS_ATTRIBUTE, null, baseInfo.att_limit_str), suited));
        this.txtLimit.textFlow = limits.join("   ");
        // A grail that already has a wearer stays in the list but offers no button.
        this.btnOn.visible = !owner;
        FilterUtils.gray(this.btnOn, !grown || !suited);
    }
}

const limit = (text: string, met: boolean): string => TxtUtils.setColor(text, met ? Ink.good : Ink.lack);
