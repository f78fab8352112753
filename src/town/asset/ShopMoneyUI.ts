/*
 * Presents the goods on sale in two tabs above one shared scroll list. The goods are sorted into
 * one array per tab when the layout is built, and changing the tab merely swaps which array the
 * list shows.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { GoodTab } from "../../config/goods/GoodTab";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { ShopMoneyItem } from "./ShopMoneyItem";

export class ShopMoneyUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly txtMoney: Label;
    declare readonly btnClose: Image;
    /**
     * The order must match the tab buttons, since selectIndex is used directly as the index: 0
     * shows props, 1 oddments.
     */
    private readonly lists = [this.getLabel(GoodTab.PROPS), this.getLabel(GoodTab.ODDMENTS)];
    private readonly scroll = new ListScroller<GoodInforVO>();
    private readonly tab: TabImgCompt;

    constructor() {
        super("SHOP_MONEY_UI");
        this.scroll.setPosition(236, 116, 684, 340);
        this.scroll.setRender(ShopMoneyItem, { kind: "tile", columns: 4, gap: 20, rowGap: 10 });
        this.addChild(this.scroll);
        this.tab = new TabImgCompt([this.btnTab0, this.btnTab1], "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.changeTab, this);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.tab.setFirstTab(0);
        // Called directly, so the list is filled at each opening without relying on setFirstTab to
        // report a change.
        this.changeTab();
    }

    changeTab(): void {
        this.scroll.dataList = this.lists[this.tab.selectIndex];
        this.scroll.reset();
    }

    getLabel(label: number): GoodInforVO[] {
        // A shop price of 0 marks a good as not for sale here.
        return GoodProxy.instance.configs.filter(good => good.shopPrice > 0 && good.label === label);
    }
}
