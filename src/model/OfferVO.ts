import { snum } from "../core/snum";
import type { NeedVO } from "./good/NeedVO";
import type { RewardVO } from "./good/RewardVO";

interface OfferRow {
    id: number;
    price: NeedVO;
    reward: RewardVO;
    limitNum: number;
}

/** An offer that can be bought a limited number of times until the shop is restocked. */
export class OfferVO<Row extends OfferRow = OfferRow> {
    /** How many were bought. */
    readonly cur = new snum();

    constructor(readonly baseInfo: Row) {}

    get isEmpty(): boolean {
        return this.cur.v >= this.baseInfo.limitNum;
    }

    /** Whether it is on sale now; overridden by shops with offers for certain days. */
    get isOpen(): boolean {
        return true;
    }

    /** Called right after a purchase. */
    handleBuy(): void {}
}
