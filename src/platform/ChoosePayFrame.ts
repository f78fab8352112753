/*
 * Lets the player choose how to pay for one product. `create` stores the purchase before the panel
 * shows, and a tap hands it to the proxy of the chosen method and closes the panel.
 */
import type { IndentInforVO } from "../config/pay/IndentInforVO";
import type { PanelEvent } from "../core/PanelEvent";
import { TweenPanel } from "../core/panel/TweenPanel";
import { forget, single } from "../engine/single";
import { AlipayProxy } from "./AlipayProxy";
import type { PayCallback } from "./BasePlatform";
import { ChoosePayUI } from "./ChoosePayUI";
import { WxpayProxy } from "./WxpayProxy";

/** Asks for the payment method; a tap beside it cancels. */
export class ChoosePayFrame extends TweenPanel<ChoosePayUI> {
    static get instance(): ChoosePayFrame {
        return single(ChoosePayFrame);
    }

    protected override readonly view = ChoosePayUI;
    /**
     * In the parameter order of `handlePay`, as `onPanel` spreads it into that call.
     */
    private purchase!: [productID: number, callback: PayCallback, owner: unknown];

    create(product: IndentInforVO, callback: PayCallback, owner: unknown): void {
        this.purchase = [product.id, callback, owner];
        this.show();
    }

    override onPanel({ nameType }: PanelEvent<ChoosePayUI>): void {
        // Every name but `btnAlipay` leads to `WxpayProxy`, so a further button would need its own
        // case.
        const way = nameType === "btnAlipay" ? AlipayProxy.instance : WxpayProxy.instance;
        way.handlePay(...this.purchase);
        this.destroy();
    }

    override destroy(): void {
        // On an inactive panel neither the base teardown nor `forget` runs.
        if (!this._active) return;
        super.destroy();
        forget(ChoosePayFrame);
    }
}
