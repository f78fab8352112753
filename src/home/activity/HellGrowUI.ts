/*
 * Shows the pass with its price, or a note once it is owned, above a scrolling list of the floors.
 * The constructor sets up the parts that stay the same; refreshBuy follows a change of ownership,
 * and refresh follows a change in the floors alone.
 */
import { Product } from "../../config/ids/Product";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import type { HellGrowVO } from "../../model/activity/HellGrowVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { ActivityText } from "./ActivityText";
import { HellGrowItem } from "./HellGrowItem";

/** The pass and its floors. */
export class HellGrowUI extends LayoutEUI {
    declare readonly groupMain: Box;
    declare readonly btnBuy: Button;
    declare readonly groupTip: Box;
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<HellGrowVO>();

    constructor() {
        super("ACTIVITY_HELL_GROW_UI", true);
        this.btnBuy.text = Lang.load(ActivityText.BUY_PASS, null, row("server_indent", Product.HELL_PASS).price);
        this.scroll.setPosition(330, 84, 556, 396);
        this.scroll.setRender(HellGrowItem, { kind: "vertical", gap: 6 });
        // The list is made in code and not by the layout, so it has to be added to the group by
        // hand.
        this.groupMain.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnBuy]);
    }

    refreshBuy(): void {
        const owned = StoreProxy.instance.store.isHellGrow;
        // The buy button and the note exclude each other, as both follow the same flag.
        this.btnBuy.visible = !owned;
        this.groupTip.visible = owned;
        // The rows are redrawn too, because their claim buttons are gray or not depending on
        // ownership.
        this.refresh();
    }

    refresh(): void {
        this.scroll.dataList = ActivityProxy.instance.hellGrow.list;
    }
}
