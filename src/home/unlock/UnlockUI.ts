/*
 * Lays the unlock entries out in one horizontal row. The constructor sets up the scroller without
 * data; entries appear only through refresh, which UnlockPanel calls on showing and after a claim
 * that leaves presents over.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import type { UnlockVO } from "../../model/unlock/UnlockVO";
import { UnlockItem } from "./UnlockItem";

/** The features side by side: presents to take first, then what opens next. */
export class UnlockUI extends LayoutEUI {
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<UnlockVO>();

    constructor() {
        super("UNLOCK_UI");
        this.scroll.setPosition(74, 110, 812, 334);
        this.scroll.setRender(UnlockItem, { kind: "horizontal", gap: 40 });
        this.scroll.scrollPolicyV = "off";
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    refresh(): void {
        this.scroll.reset();
        // A copy gives the scroller a new array each time and keeps it from holding the list of
        // the proxy itself.
        this.scroll.dataList = [...UnlockProxy.instance.list];
    }
}
