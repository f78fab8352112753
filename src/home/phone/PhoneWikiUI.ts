/*
 * Shows two groups of goods in a grid under two tabs. The groups are filtered and sorted once,
 * when the view is built, and a change of tab just hands the other list to the grid. Opening goes
 * through initilize, which returns to the first tab.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { GoodProxy } from "../../model/good/GoodProxy";
import { PhoneWikiItem } from "./PhoneWikiItem";

/** Two tabs of goods, the common ones first. */
export class PhoneWikiUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnClose: Image;
    /**
     * Label 1 lands at index 0 and label 2 at index 1, which matches the index of the tabs.
     */
    private readonly lists = [1, 2].map(goodsOf);
    private readonly tabs: TabImgCompt;
    private readonly grid = new ListScroller<GoodInforVO>();

    constructor() {
        super("PHONE_WIKI_UI");
        this.tabs = new TabImgCompt([this.btnTab0, this.btnTab1], "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.showTab, this);
        this.grid.setPosition(49, 134, 692, 326);
        this.grid.setRender(PhoneWikiItem, { kind: "tile", columns: 7, gap: 22 });
        this.addChild(this.grid);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // Must come before showTab, which reads the selected index to pick its list.
        this.tabs.setFirstTab(0);
        this.showTab();
    }

    private showTab(): void {
        // The grid is reset before it gets another list, so the new tab does not take over the
        // state of the old one.
        this.grid.reset();
        this.grid.showListDelay(this.lists[this.tabs.selectIndex]);
    }
}

/**
 * Sorts by quality and then by id through one number: quality 2 with id 1500 gives 21500 and
 * stands before quality 3 with id 1, which gives 30001. This holds while ids stay below 10,000.
 * The filter makes a new array, so sorting leaves the shared configs in their order.
 */
const goodsOf = (label: number): GoodInforVO[] =>
    GoodProxy.instance.configs
        .filter(good => good.label === label && good.hasWiki)
        .sort((a, b) => a.quality * 10_000 + a.id - (b.quality * 10_000 + b.id));
