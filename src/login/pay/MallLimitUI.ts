/*
 * Shows the limited packs under three tabs. Choosing a tab loads another list from the start,
 * while refresh redraws the present one after a purchase and leaves the tab alone.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { IndentVO } from "../../model/good/IndentVO";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { MallLimitItem } from "./MallLimitItem";

export class MallLimitUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    private readonly tabs: TabImgCompt;
    private readonly scroll = new ListScroller<IndentVO>();

    constructor() {
        super("MALL_LIMIT_UI");
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2];
        this.tabs = new TabImgCompt(tabs, "COMMON_MENU_UP_png", "COMMON_MENU_DOWN_png", this.changeTab, this);
        this.scroll.setPosition(15, 74, 780, 240);
        this.scroll.setRender(MallLimitItem, { kind: "horizontal", gap: 10 });
        this.scroll.scrollPolicyV = "off";
        this.addChild(this.scroll);
    }

    initilize(): void {
        // Each showing begins at the first tab; changeTab is then called directly to fill the
        // list.
        this.tabs.setFirstTab(0);
        this.changeTab();
    }

    private changeTab(): void {
        // Reset before the new entries go in, so that the old tab's state is not carried over.
        this.scroll.reset();
        // The lists are numbered from 1, the tabs from 0: the third tab, index 2, asks for list 3.
        this.scroll.dataList = IndentProxy.instance.cheap.getList(this.tabs.selectIndex + 1);
    }

    refresh(): void {
        this.scroll.refresh();
    }
}
