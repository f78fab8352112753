/*
 * Ties a product, a claim counter, a gift and an ownership flag into one card, and holds the two
 * cards the mall sells. The object keeps only ids; ownership and claims are read from the store
 * and the marks at each access.
 */
import { Counter } from "../../config/ids/Counter";
import { Product } from "../../config/ids/Product";
import { Reward } from "../../config/ids/Reward";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { row } from "../../config/row";
import type { RewardVO } from "../../model/good/RewardVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { takeOnce } from "../../model/takeOnce";
import { StoreProxy } from "../../net/store/StoreProxy";

/** A card that brings a present every day. */
export class MallCard {
    constructor(
        private readonly productID: Product,
        private readonly claims: Counter,
        private readonly gift: Reward,
        private readonly flag: "isMonth" | "isForever",
    ) {}

    get product(): IndentInforVO {
        return row("server_indent", this.productID);
    }

    get rewards(): RewardVO[] {
        return row("reward", this.gift).list;
    }

    get isOwned(): boolean {
        return StoreProxy.instance.store[this.flag];
    }

    /**
     * Needs both the card and an unfinished counter, so it is false before the purchase and again
     * after the claim.
     */
    get canGet(): boolean {
        return this.isOwned && !MarkProxy.instance.isFinish(this.claims);
    }

    /** Today's present, once. */
    claim(): boolean {
        // Without the card takeOnce is not reached, and the result is false.
        return this.isOwned && takeOnce(MarkProxy.instance.row(this.claims).cur, this.rewards);
    }
}

export const MONTH_CARD = new MallCard(Product.MONTH_CARD, Counter.MONTH_CARD_CLAIM, Reward.MONTH_CARD, "isMonth");
export const FOREVER_CARD = new MallCard(Product.FOREVER_CARD, Counter.FOREVER_CARD_CLAIM, Reward.FOREVER_CARD, "isForever");
