/*
 * Lists the goods of Fjz_BagManager, or shows groupNone when there are none. initilize also resets
 * the scroller for a newly opened window, while a removal needs refresh alone.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { Fjz_BagManager } from "./Fjz_BagManager";
import { FjzBagItem } from "./FjzBagItem";
import { newGoodList } from "./newGoodList";

export class FjzBagUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly groupNone: Box;
    private readonly scroll = newGoodList(FjzBagItem, 100, 390);

    constructor() {
        super("FJZ_BAG_UI");
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.scroll.reset();
        this.refresh();
    }

    refresh(): void {
        const { list } = Fjz_BagManager.instance;
        // The scroller gets its own copy, so changes in the manager show only after another
        // refresh.
        this.scroll.dataList = [...list];
        this.groupNone.visible = !list.length;
    }
}
