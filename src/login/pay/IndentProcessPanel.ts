/*
 * Asks for the pending orders, shows them when the reply comes, and confirms the one the player
 * touches. A confirmed order leaves the list, and the mall behind redraws its current tab.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { PendingOrder } from "../../net/api/goods";
import { Indent_Confirm_Req } from "../../net/req/pay/Indent_Confirm_Req";
import { Indent_Get_Process_Req } from "../../net/req/pay/Indent_Get_Process_Req";
import { IndentProcessUI } from "./IndentProcessUI";

/** Paid orders that never arrived, for the player to fetch. */
export class IndentProcessPanel extends TweenPanel<IndentProcessUI> {
    protected override readonly view = IndentProcessUI;
    private readonly listReq = new Indent_Get_Process_Req();
    private readonly confirmReq = new Indent_Confirm_Req();

    constructor(private readonly mall: { refreshCur(): void }) {
        super();
    }

    initilize(): void {
        // The reply opens the panel, so initilize alone puts nothing on the screen.
        this.listReq.initCallback(this.open, this);
        this.listReq.send();
    }

    open(orders: PendingOrder[]): void {
        this.show();
        this._ui.showList(orders);
    }

    override onPanel({ data: order }: PanelEvent<IndentProcessUI, PendingOrder>): void {
        // The callback is set before each send because it holds the order that was touched; the
        // row goes only after the reply, not on the touch.
        this.confirmReq.initCallback(() => {
            this._ui.remove(order);
            this.mall.refreshCur();
        });
        this.confirmReq.send(order.order_id, false);
    }

    /** Removes the callbacks, so that late replies are ignored. */
    override destroy(): void {
        super.destroy();
        this.listReq.initCallback(null);
        this.confirmReq.initCallback(null);
    }
}
