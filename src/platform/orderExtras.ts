import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChannelProxy } from "./ChannelProxy";

/** Data that a channel passes back with its payment notification: server, player, product and channel. */
export function orderExtras(product: IndentInforVO): string {
    const { serverid, account } = StoreProxy.instance.cache;
    return [serverid, account?.uid, product.id, ChannelProxy.instance.curInfo.id].join("|");
}
