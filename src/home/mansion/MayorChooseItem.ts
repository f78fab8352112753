/*
 * Draws one tile of the list from which a governor is picked. The vassal comes in through
 * showData(), which draws him with showHero() and then writes his policy and loyalty below each
 * other.
 */
import { Att } from "../../config/ids/Att";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { VassalVO } from "../../model/hero/VassalVO";
import { showHero } from "../../ui/faces";

/** A vassal who could govern. */
export class MayorChooseItem extends AScrollItem<VassalVO> {
    /**
     * These are declared without emitting fields, so parts set by a base constructor are not
     * overwritten with undefined.
     */
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtAtt: Label;

    constructor() {
        super("MAYOR_CHOOSE_ITEM");
        setTouch(this, "self");
    }

    protected override showData(vassal: VassalVO): void {
        showHero(this, vassal);
        this.txtAtt.text = `${Lang.ATT_NAME[Att.POLICY]}:${vassal.policy}\n${Lang.ATT_NAME[Att.LOYALTY]}:${vassal.loyal.v}`;
    }
}
