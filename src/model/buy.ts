import { trade } from "./good/trade";
import type { OfferVO } from "./OfferVO";

/** Pays for an offer, counts it and gives the good in one step; false when it is sold out, closed or too dear. */
export function buy(offer: OfferVO): boolean {
    const { price, reward } = offer.baseInfo;
    if (offer.isEmpty || !offer.isOpen || !trade(price, reward.id, reward.amount)) return false;
    offer.cur.add(1);
    offer.handleBuy();
    return true;
}
