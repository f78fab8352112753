/*
 * Creates an order on the server, then passes it to the native shell's payment screen and returns
 * the shell's raw answer. Touches are locked while the shell is asked. Interpreting the answer is
 * left to the caller.
 */
import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { single } from "../engine/single";
import { LordProxy } from "../model/lord/LordProxy";
import { VipProxy } from "../model/pay/VipProxy";
import { ask } from "../net/ask";
import { QS_Create_Order_Req } from "../net/req/pay/QS_Create_Order_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { askLocked } from "./askShell";
import { NativeMsgManager } from "./NativeMsgManager";
import { orderExtras } from "./orderExtras";

/** Orders for the payment SDK of channel 200. */
export class RZPayProxy {
    static get instance(): RZPayProxy {
        return single(RZPayProxy);
    }

    private readonly createReq = new QS_Create_Order_Req();

    /** The shell's answer; null when there is no order. */
    async handlePay(product: IndentInforVO): Promise<string | null> {
        const order = await ask(this.createReq, product.id);
        // Without an order the expression stops here and returns null, so the shell is never
        // opened. Otherwise the first element of the reply is the order ID that the shell
        // receives.
        return order && askLocked(NativeMsgManager.PAY, JSON.stringify(this.record(order[0], product)));
    }

    /**
     * The account and server IDs are turned into text, while the product's price and ID keep the
     * type they have in the table.
     */
    private record(orderId: string, product: IndentInforVO): object {
        const { cache, store } = StoreProxy.instance;
        return {
            orderId,
            price: product.price,
            goodId: product.id,
            goodName: product.name,
            desc: product.name,
            extrasParams: orderExtras(product),
            roleId: String(cache.account?.uid),
            roleLevel: LordProxy.instance.vo.level.v,
            roleVip: VipProxy.instance.level.v,
            roleName: store.nickname,
            serverId: String(cache.serverid),
            serverName: cache.serverInfo?.name,
        };
    }
}
