import type { Duel_Box_Infor_VO } from "../../config/union/Duel_Box_Infor_VO";
import { snum } from "../../core/snum";
import { DuelBoxProxy } from "./DuelBoxProxy";

/** A chest for duels won today. */
export class DuelBoxVO {
    readonly status = new snum();

    constructor(readonly baseInfo: Duel_Box_Infor_VO) {}

    get hasGet(): boolean {
        return this.status.v >= 1;
    }

    get canGet(): boolean {
        return DuelBoxProxy.instance.markWin.cur.v >= this.baseInfo.id;
    }
}
