/*
 * Shows the troubled towns in a horizontal row, or a notice when there are none. The list is asked
 * from TownProxy at each refresh instead of being handed in, so a settled town drops out as soon
 * as the proxy no longer lists it.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import { TownProxy } from "../../model/town/TownProxy";
import type { TownVO } from "../../model/town/TownVO";
import { MansionTroubleItem } from "./MansionTroubleItem";

/** The towns in trouble side by side. */
export class MansionTroubleUI extends LayoutEUI {
    declare readonly groupNone: Box;
    private readonly scroll = new ListScroller<TownVO>();

    constructor() {
        super("MANSION_TROUBLE_UI");
        this.scroll.setPosition(130, 164, 730, 300);
        this.scroll.setRender(MansionTroubleItem, { kind: "horizontal", gap: 10 });
        // The items run sideways, so vertical scrolling is switched off.
        this.scroll.scrollPolicyV = "off";
        this.addChild(this.scroll);
    }

    refresh(): void {
        const towns = TownProxy.instance.troubleList;
        this.scroll.dataList = towns;
        // The notice depends on the same array that fills the row, so the two cannot disagree.
        this.groupNone.visible = !towns.length;
    }
}
