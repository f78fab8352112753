/*
 * Lists the pending orders, or shows a note in their place when there are none. The list and the
 * note both follow from showList, so every change of the orders has to go through it.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { PendingOrder } from "../../net/api/goods";
import { IndentProcessItem } from "./IndentProcessItem";

export class IndentProcessUI extends LayoutEUI {
    declare readonly groupNone: Box;
    declare readonly groupTitle: Box;
    private readonly list = new ListScroller<PendingOrder>();

    constructor() {
        super("INDENT_PROCESS_UI");
        this.list.setPosition(130, 173, 700, 280);
        this.list.setRender(IndentProcessItem, { kind: "vertical", gap: 10 });
        this.addChild(this.list);
    }

    showList(orders: PendingOrder[]): void {
        this.list.dataList = orders;
        this.groupNone.visible = !orders.length;
        this.groupTitle.visible = !this.groupNone.visible;
    }

    remove(order: PendingOrder): void {
        // Matched by identity, so the order must be the very object from the list; a copy would
        // remove nothing.
        this.showList(this.list.dataList.filter(one => one !== order));
    }
}
