/*
 * Draws the hall's frame: three tab buttons, the applications group with its dot, and the close
 * button. A change of tab is passed on as a panel event with the selected index, and the panel
 * does the switching. Rank and applications are refreshed separately, since they can change while
 * the hall is open.
 */
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { UnionData } from "../../model/union/UnionData";

export class UnionHallUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly groupApply: Box;
    declare readonly imgDotApply: Image;
    declare readonly btnClose: Image;
    private readonly tabs: TabImgCompt;

    constructor() {
        super("UNION_HALL_UI");
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2];
        this.tabs = new TabImgCompt(tabs, "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.changeTab, this);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(union: UnionData): void {
        // Matches the panel, which also starts each showing with tab 0.
        this.tabs.setFirstTab(0);
        this.refreshRank(union);
    }

    /** Only the leader and his deputies see who wants to join. */
    refreshRank({ myData, hasApply }: UnionData): void {
        // Without a member record for the player the group stays hidden, just as for an ordinary
        // member.
        this.groupApply.visible = !!myData && !myData.isNormal;
        this.imgDotApply.visible = hasApply;
    }

    private changeTab(): void {
        EventManager.dispatchPanelEvent(this, "changeTab", this.tabs.selectIndex);
    }
}
