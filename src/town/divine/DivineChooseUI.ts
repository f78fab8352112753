/*
 * Arranges six hero cells in a grid, fills them from the current list and reports a tapped cell as
 * a panel event.
 */
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Label } from "../../engine/Label";
import { DivineTokenProxy } from "../../model/town/DivineTokenProxy";
import { DivineChooseItem } from "./DivineChooseItem";

const CELLS = 6;
const COLUMNS = 3;

export class DivineChooseUI extends LayoutEUI {
    declare readonly group: Box;
    declare readonly txtTime: Label;
    /**
     * Field initialisers run after `super` has returned, so `newItem` finds `group` already in
     * place.
     */
    private readonly items = Array.from({ length: CELLS }, (_, i) => this.newItem(i));

    constructor() {
        super("DIVINE_CHOOSE_UI");
    }

    refresh(): void {
        const { curList } = DivineTokenProxy.instance;
        // Places beyond the end of the list get null, which hides their cell.
        this.items.forEach((item, i) => void item.initData(curList[i] ?? null));
    }

    private newItem(index: number): DivineChooseItem {
        const item = new DivineChooseItem();
        // Index 4 falls in column 1 of row 1, at 130, 110.
        item.position.set(130 * (index % COLUMNS), 110 * Math.floor(index / COLUMNS));
        // Reads the entry at the tap, so a refreshed cell sends its new hero.
        item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", item.entry));
        return this.group.addChild(item);
    }
}
