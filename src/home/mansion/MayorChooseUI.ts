/*
 * Shows the candidates as tiles and turns a tap on one into the panel event "selectItem", with the
 * vassal as its data. The owning panel receives it in onPanel().
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { VassalVO } from "../../model/hero/VassalVO";
import { MayorChooseItem } from "./MayorChooseItem";

export class MayorChooseUI extends LayoutEUI {
    private readonly scroll = new ListScroller<VassalVO>();

    constructor() {
        super("MAYOR_CHOOSE_UI");
        this.scroll.setPosition(125, 109, 710, 350);
        // Six tiles share the width of 710 with five gaps of 10, which leaves at most 110 for
        // each.
        this.scroll.setRender(MayorChooseItem, { kind: "tile", columns: 6, gap: 10 });
        this.scroll.list.on("itemTap", ({ item }: { item: VassalVO }) => EventManager.dispatchPanelEvent(this, "selectItem", item));
        this.addChild(this.scroll);
    }

    initilize(vassals: VassalVO[]): void {
        // The same view is filled again for later lists, so the scroller is reset before it gets
        // new data.
        this.scroll.reset();
        this.scroll.dataList = vassals;
    }
}
