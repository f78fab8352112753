/*
 * Draws a vassal as background, frame and icon, or as an empty cell. initData resets the cell
 * before filling it, so one item can take one vassal after another.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { VassalVO } from "../../model/hero/VassalVO";

/** The small portrait of a vassal. */
export class VassalItem extends LayoutEUI {
    /**
     * declare emits no field that would overwrite what super() has set; cleanItem uses these
     * images right after it.
     */
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    vo: VassalVO | null = null;

    constructor() {
        super("VASSAL_ITEM");
        this.interactiveChildren = false;
        this.cleanItem();
    }

    initData(vassal: VassalVO | null): void {
        // Comes first, so that null leaves the empty look and not the previous vassal's icon.
        this.cleanItem();
        this.vo = vassal;
        if (!vassal) return;
        this.visible = true;
        this.imgBG.source = vassal.heroInfo.iconBG;
        this.imgKuang.source = vassal.heroInfo.iconKuang;
        this.imgIcon.source = vassal.roleInfo.icon;
        this.imgIcon.visible = true;
    }

    cleanItem(): void {
        this.imgBG.source = "DEPOT_ITEM_BG_png";
        this.imgKuang.source = "GOOD_COLOR_KUANG4_png";
        this.imgIcon.visible = false;
    }
}
