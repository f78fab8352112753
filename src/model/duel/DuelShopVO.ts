import type { Duel_Shop_Infor_VO } from "../../config/arena/Duel_Shop_Infor_VO";
import { snum } from "../../core/snum";

/** An offer of the duel shop. */
export class DuelShopVO {
    /** How many were bought. */
    readonly cur = new snum();

    constructor(readonly baseInfo: Duel_Shop_Infor_VO) {}

    get isEmpty(): boolean {
        return this.cur.v >= this.baseInfo.limitNum;
    }
}
