/*
 * Draws a value against a top of 1000, as bar and as text. The name is fixed by the index at
 * construction, and `showData` may be called again for new values.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";

const TOP = 1000;

/** A flair as a bar. */
export class PetFlairItem extends LayoutEUI {
    declare readonly txtLabel: Label;
    declare readonly txtPer: Label;
    declare readonly imgBar: Image;

    constructor(index: number) {
        super("PET_FLAIR_ITEM");
        this.txtLabel.text = Lang.PET_FLAIR_NAME[index];
    }

    showData(value: number): void {
        // Red up to 499, the middle bar from 500 to 900, green from 901.
        this.imgBar.source = value < 500 ? "BATTLE_BAR_RED_png" : value <= 900 ? "HERO_BATTLE_ITEM_MP_BAR_png" : "BATTLE_BAR_GREEN_png";
        // Expects 0 to 1000; 750 gives a scale of 0.75.
        this.imgBar.scale.x = value / TOP;
        this.txtPer.text = `${value}/${TOP}`;
    }
}
