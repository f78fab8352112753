/*
 * Builds an island for each dungeon in the proxy's list and keeps them in `_items`. Taps leave as
 * a "selectItem" event that carries the island, so the panel decides what to open. In the other
 * direction the panel calls `update`, which passes the scroll position to the islands, and
 * `refreshItem`, which renews their status.
 */
import { EventManager } from "../../core/EventManager";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Scroller } from "../../engine/Scroller";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { FubenVO } from "../../model/fuben/FubenVO";
import { FubenItem } from "./FubenItem";

export class FubenUI extends LayoutEUI {
    declare readonly scroller: Scroller;
    declare readonly group: Box;
    declare readonly btnRank: Image;
    declare readonly btnClose: Image;
    private readonly _items: FubenItem[];

    constructor() {
        super("SCENE_FUBEN_UI", true);
        this._items = FubenProxy.instance.list.map(dungeon => {
            const item = new FubenItem(dungeon);
            item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", item));
            return this.group.addChild(item);
        });
        this.initDisplayTouch([this.btnRank, this.btnClose]);
    }

    update(): void {
        const { scrollH } = this.scroller;
        for (const item of this._items) item.update(scrollH);
    }

    refreshItem(): void {
        for (const item of this._items) item.refresh();
    }

    /**
     * Compares by identity: an equal copy of the dungeon's data finds nothing and gives null.
     */
    getItem(dungeon: FubenVO): FubenItem | null {
        return this._items.find(item => item.vo === dungeon) ?? null;
    }

    /** Scrolls the dungeon to the middle of the stage, as far as the map allows. */
    scrollToItem(dungeon: FubenVO): void {
        const item = this.getItem(dungeon);
        // With `hw` 400 and `maxH` 900, an island at 1000 scrolls to 600, one at 300 to 0 and one
        // at 1500 to 900. An unknown dungeon leaves the map where it is.
        if (item) this.scroller.scrollH = Math.min(Math.max(0, item.x - Layers.hw), this.scroller.maxH);
    }
}
