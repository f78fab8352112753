/*
 * One row in the list of battle goods, showing the good and either a mark that it is chosen or a
 * button to choose it. The row does not change PackProxy itself: it raises an event and reads the
 * choice again when its data is shown anew.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { GoodVO } from "../../model/good/GoodVO";
import { PackProxy } from "../../model/option/PackProxy";
import { TapTip } from "../../ui/tips/TapTip";
import { OptionText } from "./OptionText";

/** A battle good that the lord owns. */
export class PackMenuGoodItem extends AScrollItem<GoodVO> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtInfor: Label;
    declare readonly imgUse: Image;
    declare readonly btnOn: Button;
    private readonly tip: TapTip<"GOOD">;

    constructor() {
        super("PACK_MENU_GOOD_ITEM");
        this.tip = new TapTip("GOOD", this.imgIcon);
        this.initBtnTouch([this.btnOn]);
    }

    protected override showData({ baseInfo, amount, iconKuang }: GoodVO): void {
        const { good } = PackProxy.instance;
        const chosen = good.includes(baseInfo.id);
        this.tip.setData(baseInfo);
        this.imgIcon.source = baseInfo.icon;
        this.imgKuang.source = iconKuang;
        this.txtInfor.text = `${baseInfo.name}×${amount.v}\n${Lang.load(OptionText.USES_PER_BATTLE, null, baseInfo.uses)}`;
        this.imgUse.visible = chosen;
        // Five is also the number of places in PackUI. With four goods chosen the other rows still
        // offer the button; with five no row does.
        this.btnOn.visible = !chosen && good.length < 5;
    }

    protected override onDown(): void {
        // PackPanel reads the start and the end of this name, so both parts matter.
        this.raise("selectGood");
    }
}
