/*
 * Frames the leaderboards with three tabs, a close button and the group into which the chosen
 * board is placed. It knows nothing of the boards and only reports the selected index as a
 * changeTab event.
 */
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";

export class RankUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnClose: Image;
    declare readonly group: Box;
    private readonly tabs: TabImgCompt;

    constructor() {
        super("RANK_UI");
        // The order gives the index that is reported, and matches the boards of RankPanel: power,
        // tower, pets.
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2];
        this.tabs = new TabImgCompt(tabs, "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.changeTab, this);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.tabs.setFirstTab(0);
    }

    private changeTab(): void {
        EventManager.dispatchPanelEvent(this, "changeTab", this.tabs.selectIndex);
    }
}
