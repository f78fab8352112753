import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { Layers } from "../core/Layers";
import type { PanelEvent } from "../core/PanelEvent";
import { TweenPanel } from "../core/panel/TweenPanel";
import { forget, single } from "../engine/single";
import { ChoosePayUI } from "../ui/frames/ChoosePayUI";
import { AlipayProxy } from "./AlipayProxy";
import type { PayCallback } from "./BasePlatform";
import { WxpayProxy } from "./WxpayProxy";

/** Asks how the player wants to pay; a tap beside it buys nothing. */
export class ChoosePayFrame extends TweenPanel {
    static get instance(): ChoosePayFrame {
        return single(ChoosePayFrame);
    }

    private purchase!: [productID: number, callback: PayCallback, owner: unknown];

    create(product: IndentInforVO, callback: PayCallback, owner: unknown): void {
        this.purchase = [product.id, callback, owner];
        this.show();
    }

    override layout(): void {
        super.layout();
        this.addCenter(new ChoosePayUI(), Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        const way = nameType === "btnAlipay" ? AlipayProxy.instance : WxpayProxy.instance;
        way.handlePay(...this.purchase);
        this.destroy();
    }

    override destroy(): void {
        if (!this._active) return;
        super.destroy();
        forget(ChoosePayFrame);
    }
}
