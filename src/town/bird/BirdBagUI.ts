/*
 * Shows the birds as a scrolling grid with a count and a notice for the empty case. initilize
 * redraws everything from the proxy and can be repeated at will. Taps on a tile are turned into a
 * panel event, so the panel receives them in onPanel just like the buttons.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { BirdBagItem } from "./BirdBagItem";

export class BirdBagUI extends LayoutEUI {
    declare readonly groupNone: Box;
    declare readonly txtNum: Label;
    declare readonly btnCatch: Button;
    declare readonly btnCook: Button;
    private readonly scroll = new ListScroller<BirdVO>();

    constructor() {
        super("BIRD_BAG_UI");
        this.scroll.setPosition(25, 72, 800, 260);
        this.scroll.setRender(BirdBagItem, { kind: "tile", columns: 7, gap: 17, rowGap: 20 });
        // The scroller's inner list reports the tap along with the item, so no tile needs a
        // listener of its own.
        this.scroll.list.on("itemTap", this.selectItem, this);
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnCatch, this.btnCook]);
    }

    initilize(): void {
        const { sortList, maxNum } = BirdProxy.instance;
        // Hands over a copy, so whatever the scroller does with its array leaves the proxy's
        // sorted list untouched.
        this.scroll.dataList = [...sortList];
        this.groupNone.visible = !sortList.length;
        // Reads as owned over maximum, for example 12/30.
        this.txtNum.textFlow = Lang.load(CommonText.OWNED, null, `${sortList.length}/${maxNum}`);
    }

    private selectItem({ item }: { item: BirdVO }): void {
        // Passes the bird along as the event's data, which the panel hands on to the detail view.
        EventManager.dispatchPanelEvent(this, "selectItem", item);
    }
}
