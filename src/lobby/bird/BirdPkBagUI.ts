/*
 * Shows the player's birds as tiles and reports the tapped one to the panel, which decides what
 * happens with it.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { BirdPkBagItem } from "./BirdPkBagItem";

export class BirdPkBagUI extends LayoutEUI {
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<BirdVO>();

    constructor() {
        super("BIRDPK_BAG_UI");
        this.scroll.setPosition(140, 147, 680, 280);
        // Five gaps of 16 between six columns take 80 of the width of 680, which leaves 100 for a
        // tile.
        this.scroll.setRender(BirdPkBagItem, { kind: "tile", columns: 6, gap: 16 });
        this.scroll.list.on("itemTap", this.selectItem, this);
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.scroll.dataList = [...BirdProxy.instance.sortList];
    }

    /**
     * Passes the bird on as the data of a panel event, which BirdPkBagPanel receives in onPanel.
     */
    private selectItem({ item }: { item: BirdVO }): void {
        EventManager.dispatchPanelEvent(this, "selectItem", item);
    }
}
