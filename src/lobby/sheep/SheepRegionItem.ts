/*
 * Shows one region as a touchable name that can be marked as chosen. It does not react to taps
 * itself; the surrounding view listens and sets the mark.
 */
import type { RegionInforVO } from "../../config/campaign/RegionInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

export class SheepRegionItem extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly txtName: Label;

    constructor(readonly region: RegionInforVO) {
        super("SHEEP_REGION_ITEM");
        setTouch(this, "self");
        this.txtName.text = region.name;
        this.isChoose = false;
    }

    /**
     * The visible background is itself the state, so mark and value cannot drift apart.
     */
    get isChoose(): boolean {
        return this.imgBG.visible;
    }
    set isChoose(on: boolean) {
        this.imgBG.visible = on;
        this.txtName.textColor = on ? Ink.good : Ink.plain;
    }
}
