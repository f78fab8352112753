/*
 * Creates an order on the server, hands it to the channel's SDK, and later asks the player to
 * confirm the payment. The order ID from the server's reply ties the steps together: it goes into
 * the SDK's record and then into the refresh that also receives the buyer's callback. The SDK's
 * own answer is ignored, so nothing is refreshed until the player confirms the notice.
 */
import { Lang } from "../config/Lang";
import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { single } from "../engine/single";
import { later } from "../engine/Tween";
import { LordProxy } from "../model/lord/LordProxy";
import { Notice } from "../model/notify";
import { IndentProxy } from "../model/pay/IndentProxy";
import { QS_Create_Order_Req } from "../net/req/pay/QS_Create_Order_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import type { PayCallback } from "./BasePlatform";
import { orderExtras } from "./orderExtras";
import { PlatformText } from "./PlatformText";
import { platform } from "./platform";
import type { QSWebPlatform } from "./QSWebPlatform";

/** Milliseconds for the channel's payment screen to open. */
const OPENING = 1500;

/** Payments through the page object of a web channel. */
export class QSWebPayProxy {
    static get instance(): QSWebPayProxy {
        return single(QSWebPayProxy);
    }

    private readonly createReq = new QS_Create_Order_Req();

    handlePay(product: IndentInforVO, callback: PayCallback, owner: unknown): void {
        // Set again for each purchase, because the single request object is shared and this
        // closure carries the product, callback and owner of the current one. It must be set
        // before the request is sent.
        this.createReq.initCallback(orderID => {
            const host = platform as QSWebPlatform;
            host.sdk.pay(JSON.stringify(this.record(orderID, product, host)), () => {});
            const confirm = (): void => IndentProxy.instance.refreshPay(orderID, callback, owner);
            // The delay counts from the call to the SDK, not from its answer, so the notice
            // appears even if the SDK never calls back.
            later(OPENING, () => Notice.confirm(Lang.load(PlatformText.CONFIRM_PAID), confirm, null, false, null));
        });
        this.createReq.send(product.id);
    }

    private record(cpOrderNo: string, product: IndentInforVO, host: QSWebPlatform): object {
        const { cache, store } = StoreProxy.instance;
        return {
            productCode: host.sdk.productCode,
            uid: host.channel_uid,
            username: host.channel_username,
            userRoleId: String(cache.account?.uid),
            userRoleName: store.nickname,
            serverId: String(cache.serverid),
            userServer: String(cache.serverid),
            userLevel: LordProxy.instance.vo.level.v,
            cpOrderNo,
            amount: String(product.price),
            subject: product.name,
            desc: product.name,
            extrasParams: orderExtras(product),
            goodsId: product.id,
            count: 1,
            quantifier: "份",
            callbackUrl: "",
        };
    }
}
