/*
 * Reports the player's role to the native shell and turns the shell's payment answer into a
 * refresh of the order or a notice. The order and the shell call are made by the payment proxy;
 * this class only reads the JSON text that comes back.
 */
import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { LordProxy } from "../model/lord/LordProxy";
import { Notice } from "../model/notify";
import { IndentProxy } from "../model/pay/IndentProxy";
import { VipProxy } from "../model/pay/VipProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import type { PayCallback } from "./BasePlatform";
import { NativeMsgManager } from "./NativeMsgManager";
import { NativePlatform } from "./NativePlatform";
import { RZPayProxy } from "./RZPayProxy";

/** The native app of channel 200, whose own SDK logs in and takes payments. */
export class RZPlatform extends NativePlatform {
    override skinTitle = "TITLE_QS_UI";

    override submitLogin(isNew = true): void {
        const { cache, store } = StoreProxy.instance;
        const role = {
            isCreate: isNew,
            roleId: String(cache.account?.uid),
            roleLevel: String(LordProxy.instance.vo.level.v),
            roleName: store.nickname,
            roleVip: String(VipProxy.instance.level.v),
            serverId: String(cache.serverid),
            serverName: cache.serverInfo?.name,
        };
        NativeMsgManager.sendNative(NativeMsgManager.ENTER, JSON.stringify(role));
    }

    override async pay(product: IndentInforVO, callback: PayCallback, owner: unknown = null): Promise<void> {
        const answer = await RZPayProxy.instance.handlePay(product);
        // Null means that no order was created. The purchase then ends silently and the callback
        // is not passed on.
        if (!answer) return;
        const { code, msg } = JSON.parse(answer);
        // The meaning of the message depends on the code: at zero or below it is the order ID to
        // refresh, above zero it is text for the player. A code sent as the text "0" also counts
        // as success, while one that is no number becomes NaN and leads to the notice.
        if (Number(code) <= 0) IndentProxy.instance.refreshPay(msg, callback, owner);
        else Notice.confirm(msg);
    }
}
