/*
 * Shows one hero with its rate in the choice of six, or hides itself when there is no entry for
 * its place.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { DivineTokenVO } from "../../model/town/DivineTokenVO";
import { showHero } from "../../ui/faces";

export class DivineChooseItem extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtRate: Label;
    /**
     * Kept for the tap handler in `DivineChooseUI`, which sends it along as the chosen hero.
     */
    entry: DivineTokenVO | null = null;

    constructor() {
        super("DIVINE_CHOOSE_ITEM");
        setTouch(this, "self");
    }

    initData(entry: DivineTokenVO | null): void {
        this.entry = entry;
        this.visible = !!entry;
        if (!entry) return;
        showHero(this, entry);
        // Rounded down, so a rate of 12.9 is shown as 12%.
        this.txtRate.text = `${Math.floor(entry.rate.v)}%`;
    }
}
