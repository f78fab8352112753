/*
 * Draws one pet in the window's list from its live values: frame and name colour by quality, then
 * icon, level and stars. Selection is kept apart, in the visibility of a highlight image.
 */
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { PetGameVO } from "../../model/pet/PetGameVO";

/** A pet in the list of the pet window. */
export class PetMenuItem extends AScrollItem<PetGameVO> {
    declare readonly imgSelect: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly imgTip: Image;
    declare readonly txtName: Label;
    declare readonly txtStar: Label;

    constructor() {
        super("PET_MENU_ITEM");
        setTouch(this, "self");
    }

    protected override showData({ roleInfo, quality, level, star, status }: PetGameVO): void {
        // Quality picks both the frame's asset name and the text colour, so a quality of 3 gives
        // GOOD_COLOR_KUANG3_png and COLOR[3]. Both must exist for each quality in use.
        this.imgKuang.source = `GOOD_COLOR_KUANG${quality.v}_png`;
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = `Lv${level.v}${roleInfo.name}`;
        this.txtName.textColor = ConstData.COLOR[quality.v];
        this.txtStar.text = String(star.v);
        // The tip image appears from a status of 1 upwards and is hidden at 0.
        this.imgTip.visible = status.v >= 1;
    }

    override get selected(): boolean {
        return this.imgSelect.visible;
    }
    override set selected(on: boolean) {
        this.imgSelect.visible = on;
    }
}
