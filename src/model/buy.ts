import { GoodProxy } from "./good/GoodProxy";
import { NeedUtils } from "./good/NeedUtils";
import type { OfferVO } from "./OfferVO";

/** Pays for an offer, counts it and gives the good in one step; false when it is sold out, closed or too dear. */
export function buy(offer: OfferVO): boolean {
    const { price, reward } = offer.baseInfo;
    if (offer.isEmpty || !offer.isOpen || NeedUtils.isLack([price])) return false;
    NeedUtils.useOne(price);
    offer.cur.add(1);
    GoodProxy.instance.addItem(reward.id, reward.amount, true);
    return true;
}
