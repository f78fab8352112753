/*
 * Opens the list of newcomer packs and passes a chosen one on to the platform for payment.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import type { IndentVO } from "../../model/good/IndentVO";
import { platform } from "../../platform/platform";
import { ActivityPanel } from "./ActivityPanel";
import type { PayFreshItem } from "./PayFreshItem";
import { PayFreshUI } from "./PayFreshUI";

/** Packs for newcomers, each to be bought once. */
export class PayFreshPanel extends ActivityPanel<PayFreshUI> {
    protected override readonly view = PayFreshUI;
    protected override readonly leaps = true;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<PayFreshUI | PayFreshItem, IndentVO>): void {
        // No callback is given, so nothing in this class runs when the payment ends. The pack
        // comes from the touched row, and data is read for this button alone.
        if (nameType === "btnBuy") platform.pay(data.baseInfo, null);
        else this.close();
    }
}
