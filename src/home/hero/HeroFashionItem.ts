/*
 * Fills one row with an attribute's name and its bonus, or hides the row when there is none.
 */
import type { AttData } from "../../config/AttData";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { AttUtils } from "../../model/hero/AttUtils";

/** What a costume gives to one attribute. */
export class HeroFashionItem extends LayoutEUI {
    declare readonly txtLabel: Label;
    declare readonly txtAtt: Label;

    constructor() {
        super("HERO_FASHION_ITEM");
        setTouch(this, "none");
    }

    showData(att: AttData | null): void {
        this.visible = !!att;
        // The old texts stay in place but are hidden with the row, and the next non-null attribute
        // overwrites both.
        if (!att) return;
        this.txtLabel.text = Lang.ATT_NAME[att.id];
        this.txtAtt.text = `+${AttUtils.format(att.id, att.num.v, undefined, att.isPer)}`;
    }
}
