/*
 * Creates a WeChat order on the server, lets the native shell open the payment, then asks the
 * player to confirm. The order ID stays in the closure of the notice, and confirming it refreshes
 * that order with the buyer's callback.
 */
import { Lang } from "../config/Lang";
import { single } from "../engine/single";
import { Notice } from "../model/notify";
import { IndentProxy } from "../model/pay/IndentProxy";
import type { WxpayOrder } from "../net/api/goods";
import { Wxpay_Create_Order_Req } from "../net/req/pay/Wxpay_Create_Order_Req";
import { askLocked } from "./askShell";
import type { PayCallback } from "./BasePlatform";
import { NativeMsgManager } from "./NativeMsgManager";
import { PlatformText } from "./PlatformText";

/** Payments through WeChat, which the native shell opens. */
export class WxpayProxy {
    static get instance(): WxpayProxy {
        return single(WxpayProxy);
    }

    private readonly createReq = new Wxpay_Create_Order_Req();

    handlePay(productID: number, callback: PayCallback, owner: unknown): void {
        // The request object is shared by all purchases, so the callback is replaced before each
        // send.
        this.createReq.initCallback(order => void this.pay(order, callback, owner));
        this.createReq.send(productID);
    }

    /** Only the server knows whether the order was paid. */
    private async pay({ id, detail }: WxpayOrder, callback: PayCallback, owner: unknown): Promise<void> {
        // The answer is awaited only for its timing: its content is not read, and the notice
        // appears once the shell has replied.
        await askLocked(NativeMsgManager.WXPAY, JSON.stringify(detail));
        Notice.confirm(
            Lang.load(PlatformText.CONFIRM_PAID),
            () => IndentProxy.instance.refreshPay(id, callback, owner),
            null,
            false,
            "AUDIO_CONFIRM",
        );
    }
}
