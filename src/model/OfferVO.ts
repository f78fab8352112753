import { snum } from "../core/snum";
import type { NeedVO } from "./good/NeedVO";
import type { RewardVO } from "./good/RewardVO";

interface OfferRow {
    id: number;
    price: NeedVO;
    reward: RewardVO;
    limitNum: number;
}

/** An offer that a shop sells a limited number of times until it fills its shelves again. */
export class OfferVO<Row extends OfferRow = OfferRow> {
    /** How many were bought. */
    readonly cur = new snum();

    constructor(readonly baseInfo: Row) {}

    get isEmpty(): boolean {
        return this.cur.v >= this.baseInfo.limitNum;
    }

    /** Some shops open for an offer only now and then. */
    get isOpen(): boolean {
        return true;
    }

    /** It was bought this moment. */
    handleBuy(): void {}
}
