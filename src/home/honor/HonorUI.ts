/*
 * Lays out four tabs over one scrolling list and fills the list from HonorProxy for the selected
 * tab. A tab change resets the scroller before loading, while a plain refresh reloads the same tab
 * without that reset. The owning panel calls initilize on opening and refresh after a claim.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { HonorProxy } from "../../model/task/HonorProxy";
import type { HonorVO } from "../../model/task/HonorVO";
import { HonorItem } from "./HonorItem";

/** The achievements by their tabs. */
export class HonorUI extends LayoutEUI {
    /**
     * Declared without initializers, so these fields emit no code that could overwrite what the
     * base constructor assigned; the constructor below reads them right after super.
     */
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnTab3: Image;
    declare readonly groupMain: Box;
    declare readonly btnClose: Image;
    declare readonly imgDot0: Image;
    declare readonly imgDot1: Image;
    declare readonly imgDot2: Image;
    declare readonly imgDot3: Image;
    private readonly tabs: TabImgCompt;
    private readonly scroll = new ListScroller<HonorVO>();

    constructor() {
        super("HONOR_UI", true);
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2, this.btnTab3];
        // The callback is passed with its context, since changeTab uses this.
        this.tabs = new TabImgCompt(tabs, "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.changeTab, this);
        this.scroll.setPosition(0, 0, 780, 370);
        this.scroll.setRender(HonorItem, { kind: "vertical", gap: 5 });
        this.groupMain.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    /**
     * The order must follow the tabs, because the panel derives the tab number from the index.
     */
    get dots(): Image[] {
        return [this.imgDot0, this.imgDot1, this.imgDot2, this.imgDot3];
    }

    initilize(): void {
        this.tabs.setFirstTab(0);
        this.changeTab();
    }

    changeTab(): void {
        this.scroll.reset();
        this.refresh();
    }

    refresh(): void {
        // selectIndex starts at 0 and the proxy's lists at 1, so the third tab, index 2, loads
        // list 3.
        this.scroll.dataList = HonorProxy.instance.getList(this.tabs.selectIndex + 1);
    }
}
