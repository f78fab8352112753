/*
 * Holds the frame of the ranking: two tabs, a close button and the group that boards are placed
 * in. A tab change goes out as a panel event with the index, so the view needs no knowledge of the
 * boards.
 */
import { TabImgCompt } from "../../../core/comp/TabImgCompt";
import { EventManager } from "../../../core/EventManager";
import { LayoutEUI } from "../../../core/panel/LayoutEUI";
import type { Box } from "../../../engine/Box";
import type { Image } from "../../../engine/Image";

export class RankFubenUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnClose: Image;
    declare readonly group: Box;
    private readonly tabs: TabImgCompt;

    constructor() {
        super("RANK_FUBEN_UI");
        // The order matters: btnTab0 is index 0 in changeTab.
        this.tabs = new TabImgCompt([this.btnTab0, this.btnTab1], "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.changeTab, this);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.tabs.setFirstTab(0);
    }

    private changeTab(): void {
        EventManager.dispatchPanelEvent(this, "changeTab", this.tabs.selectIndex);
    }
}
