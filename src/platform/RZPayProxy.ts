import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { Layers } from "../core/Layers";
import { single } from "../engine/single";
import { LordProxy } from "../model/lord/LordProxy";
import { VipProxy } from "../model/pay/VipProxy";
import { QS_Create_Order_Req } from "../net/req/pay/QS_Create_Order_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { NativeMsgManager } from "./NativeMsgManager";
import { orderExtras } from "./orderExtras";

/** Orders for the payment SDK of channel 200. */
export class RZPayProxy {
    static get instance(): RZPayProxy {
        return single(RZPayProxy);
    }

    private readonly createReq = new QS_Create_Order_Req();

    /** The platform hears the shell's answer. */
    handlePay(product: IndentInforVO): void {
        this.createReq.initCallback(orderID => {
            Layers.setLock(true);
            NativeMsgManager.sendNative(NativeMsgManager.PAY, JSON.stringify(this.record(orderID, product)));
        });
        this.createReq.send(product.id);
    }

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
