/*
 * Lists the player's grails in a scrolling grid of four columns. A call of initilize builds the
 * list anew from the shared proxies and hands it to the scroller, or shows groupNone when there
 * are no grails. A tapped grail is not handled here but sent on as a "selectItem" panel event that
 * carries it.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { GrailProxy } from "../../model/grail/GrailProxy";
import type { GrailVO } from "../../model/grail/GrailVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { GrailItem } from "./GrailItem";

export class GrailUI extends LayoutEUI {
    declare readonly groupMain: Box;
    declare readonly groupNone: Box;
    declare readonly btnClose: Image;
    readonly scroll = new ListScroller<GrailVO>();

    constructor() {
        super("GRAIL_UI", true);
        this.scroll.setPosition(80, 15, 740, 430);
        this.scroll.setRender(GrailItem, { kind: "tile", columns: 4, gap: 33, rowGap: 34 });
        this.scroll.list.on("itemTap", ({ item }: { item: GrailVO }) => EventManager.dispatchPanelEvent(this, "selectItem", item));
        this.groupMain.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // Worn grails are gathered from the heroes. A hero without one yields an empty array,
        // which flatMap drops.
        const worn = LordProxy.instance.vo.hero.list.flatMap(({ grailVO }) => grailVO ?? []);
        const list = [...GrailProxy.instance.list, ...worn];
        this.scroll.dataList = list;
        this.scroll.reset();
        this.groupNone.visible = !list.length;
    }
}
