/*
 * Draws one stack of gems as a row of the list in GemChooseUI, with its amount and the attribute
 * it gives.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { GoodVO } from "../../model/good/GoodVO";
import { AttUtils } from "../../model/hero/AttUtils";

/** A stack of gems. */
export class GemChooseItem extends AScrollItem<GoodVO> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtAtt: Label;
    declare readonly imgChoose: Image;

    constructor() {
        super("GEM_CHOOSE_ITEM");
        setTouch(this, "self");
    }

    protected override showData({ baseInfo, amount }: GoodVO): void {
        this.imgKuang.source = baseInfo.iconKuang;
        this.imgIcon.source = baseInfo.icon;
        // A stack of 3 with the name Ruby reads Ruby×3.
        this.txtName.text = `${baseInfo.name}×${amount.v}`;
        // This is the value of a single gem; the size of the stack doesn't multiply it.
        this.txtAtt.text = AttUtils.format(baseInfo.gemAtt, baseInfo.gemValue, "+");
    }

    /**
     * The selection is kept in the visibility of imgChoose alone, so what is shown and what is
     * read back can't differ.
     */
    override get selected(): boolean {
        return this.imgChoose.visible;
    }
    override set selected(on: boolean) {
        this.imgChoose.visible = on;
    }
}
