/*
 * Takes an Alipay purchase through three steps: the server creates an order, the native shell has
 * it paid, and the server confirms the shell's result. Each step starts from the answer to the one
 * before, and the confirmed order ID goes to `IndentProxy` with the caller's callback and owner.
 */
import { Lang } from "../config/Lang";
import { single } from "../engine/single";
import { Notice } from "../model/notify";
import { IndentProxy } from "../model/pay/IndentProxy";
import { Alipay_Confirm_Order_Req } from "../net/req/pay/Alipay_Confirm_Order_Req";
import { Alipay_Create_Order_Req } from "../net/req/pay/Alipay_Create_Order_Req";
import { askLocked } from "./askShell";
import type { PayCallback } from "./BasePlatform";
import { NativeMsgManager } from "./NativeMsgManager";
import { PlatformText } from "./PlatformText";

const PAID = 9000;

/** Payments through Alipay, which the native shell opens. */
export class AlipayProxy {
    static get instance(): AlipayProxy {
        return single(AlipayProxy);
    }

    private readonly createReq = new Alipay_Create_Order_Req();
    private readonly confirmReq = new Alipay_Confirm_Order_Req();

    handlePay(productID: number, callback: PayCallback, owner: unknown): void {
        // Set anew for each purchase, as the request object is reused and the closure carries this
        // purchase's callback and owner.
        this.createReq.initCallback(order => void this.pay(order, callback, owner));
        this.createReq.send(productID);
    }

    private async pay(order: string, callback: PayCallback, owner: unknown): Promise<void> {
        const { status, result } = JSON.parse(await askLocked(NativeMsgManager.ALIPAY, order));
        // Parsed first, so the text "9000" counts as paid; with any other status the player sees
        // it in a message and no confirmation is sent.
        if (Number.parseInt(status, 10) !== PAID) return Notice.confirm(Lang.load(PlatformText.PAY_FAILED, null, status));
        this.confirmReq.initCallback(orderID => IndentProxy.instance.refreshPay(orderID, callback, owner));
        this.confirmReq.send(result);
    }
}
