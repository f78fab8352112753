/*
 * Lays out the bird screen with its two tab images and passes a tab change on as a "changeTab"
 * panel event, so the listening page decides what to show.
 */
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";

export class BirdUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    readonly tab: TabImgCompt;

    constructor() {
        super("BIRD_UI");
        this.tab = new TabImgCompt([this.btnTab0, this.btnTab1], "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", () =>
            EventManager.dispatchPanelEvent(this, "changeTab"),
        );
    }
}
