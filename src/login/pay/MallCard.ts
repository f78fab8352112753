import { ConfigGame } from "../../config/ConfigGame";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { StoreProxy } from "../../net/store/StoreProxy";

/** A card that brings a present every day. */
export class MallCard {
    constructor(
        private readonly productID: number,
        private readonly claims: number,
        private readonly gift: number,
        private readonly flag: "isMonth" | "isForever",
    ) {}

    get product(): IndentInforVO {
        return IndentProxy.instance.getInfo(this.productID)!;
    }

    get rewards(): RewardVO[] {
        return ConfigGame.instance.getReward(this.gift)!;
    }

    get isOwned(): boolean {
        return StoreProxy.instance.store[this.flag];
    }

    get canGet(): boolean {
        return this.isOwned && !MarkProxy.instance.isFinish(this.claims);
    }

    setGet(): void {
        MarkProxy.instance.addValue(this.claims);
    }
}

export const MONTH_CARD = new MallCard(1, 16, 8, "isMonth");
export const FOREVER_CARD = new MallCard(2, 17, 9, "isForever");
