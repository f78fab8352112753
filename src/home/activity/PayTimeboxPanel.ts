/*
 * Offers a single pack that is handed in from outside, keeps its view moving and starts the
 * payment. The panel is opened through initilize, which stores the product before anything can be
 * bought.
 */
import { Countdown } from "../../config/ids/Countdown";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { platform } from "../../platform/platform";
import { ActivityPanel } from "./ActivityPanel";
import { PayTimeboxUI } from "./PayTimeboxUI";

/** One pack for a short while. */
export class PayTimeboxPanel extends ActivityPanel<PayTimeboxUI> implements IRender {
    protected override readonly view = PayTimeboxUI;
    protected override readonly leaps = true;
    private product!: IndentInforVO;

    initilize(product: IndentInforVO): void {
        this.product = product;
        this.show();
        // Comes after show, as the view has to exist before it can be filled.
        this._ui.initilize(product);
    }

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    update(): void {
        // Steps can arrive while the window is closed, and then there is no view to update.
        if (this.isOpen) this._ui.update();
    }

    override onPanel({ nameType }: PanelEvent<PayTimeboxUI>): void {
        if (nameType === "btnBuy") platform.pay(this.product, this.handleBought, this);
        else this.close();
    }

    /** Runs after the payment, when the window is usually destroyed already. */
    private handleBought(): void {
        this.setVisible(false);
        // Sets the countdown of the offer to zero after the purchase. It works on the shared clock
        // and not on the view, and is skipped if there is no such countdown.
        TimeProxy.instance.getVO(Countdown.TIME_BOX)?.cur.setv(0);
    }
}
