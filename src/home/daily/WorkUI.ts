/*
 * Draws the frame of the window with its two tabs and turns a tab change into a "changeTab" panel
 * event with the new index. The panel reads the same index through tabIndex, so the selection is
 * kept in one place, the tab component.
 */
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";

/** The frame of the two pages. */
export class WorkUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly groupMain: Box;
    declare readonly imgDot0: Image;
    declare readonly imgDot1: Image;
    declare readonly btnClose: Image;
    private readonly tabs: TabImgCompt;

    constructor() {
        super("WORK_UI", true);
        // The order of the buttons gives the index: btnTab0 is 0, btnTab1 is 1.
        this.tabs = new TabImgCompt([this.btnTab0, this.btnTab1], "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.changeTab, this);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(tab: number): void {
        this.tabs.setFirstTab(tab);
    }

    override get tabIndex(): number {
        return this.tabs.selectIndex;
    }

    private changeTab(): void {
        EventManager.dispatchPanelEvent(this, "changeTab", this.tabIndex);
    }
}
