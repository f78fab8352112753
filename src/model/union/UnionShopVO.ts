import type { UnionShopInforVO } from "../../config/union/UnionShopInforVO";
import { snum } from "../../core/snum";

/** An offer of the union's shop. */
export class UnionShopVO {
    /** Bought this week. */
    readonly cur = new snum();

    constructor(readonly baseInfo: UnionShopInforVO) {}

    get isEmpty(): boolean {
        return this.cur.v >= this.baseInfo.limitNum;
    }
}
