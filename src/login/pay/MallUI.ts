/*
 * Draws the mall's frame: five tab buttons, the group that receives the current tab's view, the
 * red dots and the mark for doubled top-ups. It does not change tabs itself but sends the chosen
 * index to MallPanel, and it draws the dots when that panel asks.
 */
import { Counter } from "../../config/ids/Counter";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { DotChecker } from "../../model/dot/DotChecker";
import { MarkProxy } from "../../model/mark/MarkProxy";

export class MallUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnTab3: Image;
    declare readonly btnTab4: Image;
    declare readonly btnIndent: Image;
    declare readonly btnClose: Image;
    declare readonly group: Box;
    declare readonly imgDotSub: Image;
    declare readonly imgDotGrow: Image;
    declare readonly imgDotPay: Image;
    declare readonly txtDouble: Label;
    private readonly tabs: TabImgCompt;

    constructor() {
        super("MALL_UI");
        // The position in this array is the index sent with changeTab, so it must keep the order
        // of MallPanel's tabs.
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2, this.btnTab3, this.btnTab4];
        this.tabs = new TabImgCompt(tabs, "BTN_MALL_TAB_UP_png", "BTN_MALL_TAB_DOWN_png", this.changeTab, this);
        this.initDisplayTouch([this.btnIndent, this.btnClose]);
    }

    initilize(): void {
        // Selects the first tab, then reports it through changeTab, just as for a touch.
        this.tabs.setFirstTab(0);
        this.changeTab();
    }

    private changeTab(): void {
        EventManager.dispatchPanelEvent(this, "changeTab", this.tabs.selectIndex);
    }

    refreshDots(): void {
        this.imgDotSub.visible = DotChecker.hasSubDot;
        this.imgDotGrow.visible = DotChecker.hasGrowDot;
        this.imgDotPay.visible = DotChecker.hasDaypayDot;
        // Uses the same counter as the top-up items, so the mark goes when their doubling ends.
        this.txtDouble.visible = !MarkProxy.instance.isFinish(Counter.DOUBLED_TOP_UPS);
    }
}
