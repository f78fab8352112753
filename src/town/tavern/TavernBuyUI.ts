/*
 * Lists the tavern's offers for one weekday under seven tabs. The constructor builds the list and
 * the tab group, `initilize` selects today, and each showing of a day reads the selected tab and
 * hands that day's offers to the list.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { TavernBuyProxy } from "../../model/town/TavernBuyProxy";
import type { TavernBuyVO } from "../../model/town/TavernBuyVO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { TavernBuyItem } from "./TavernBuyItem";

const DAYS = [0, 1, 2, 3, 4, 5, 6] as const;

/** The offers of a weekday; those of other days can be looked at. */
export class TavernBuyUI extends LayoutEUI {
    /**
     * `declare` gives the layout's parts a type without creating fields, so nothing set by the
     * base constructor is overwritten.
     */
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnTab3: Image;
    declare readonly btnTab4: Image;
    declare readonly btnTab5: Image;
    declare readonly btnTab6: Image;
    declare readonly txtTab0: Label;
    declare readonly txtTab1: Label;
    declare readonly txtTab2: Label;
    declare readonly txtTab3: Label;
    declare readonly txtTab4: Label;
    declare readonly txtTab5: Label;
    declare readonly txtTab6: Label;
    readonly scroll = new ListScroller<TavernBuyVO>();
    private readonly tab: TabImgCompt;

    constructor() {
        super("TAVERN_BUY_UI");
        this.scroll.setPosition(35, 71, 835, 300);
        this.scroll.setRender(TavernBuyItem, { kind: "tile", columns: 5, gap: 8, rowGap: 8 });
        this.addChild(this.scroll);
        // The order matters: a tab's index is later used as the weekday for the lookup.
        const tabs = DAYS.map(day => this[`btnTab${day}`]);
        this.tab = new TabImgCompt(tabs, "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.showDay, this);
    }

    initilize(): void {
        const today = TimeProxy.instance.cur.week;
        // Greys the picture and the label of the other days; on weekday 3 tabs 0 to 2 and 4 to 6
        // turn grey.
        for (const day of DAYS) for (const part of [this[`btnTab${day}`], this[`txtTab${day}`]]) FilterUtils.gray(part, day !== today);
        this.tab.setFirstTab(today);
        // Reads the tab's index, so today has to be selected before.
        this.showDay();
    }

    private showDay(): void {
        this.scroll.dataList = TavernBuyProxy.instance.getList(this.tab.selectIndex);
        this.scroll.reset();
    }
}
