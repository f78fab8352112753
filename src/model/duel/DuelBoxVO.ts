/*
 * A chest's id is also the number of wins it needs: id 3 opens from the third win.
 */
import type { Duel_Box_Infor_VO } from "../../config/arena/Duel_Box_Infor_VO";
import { ClaimVO } from "../ClaimVO";
import { DuelBoxProxy } from "./DuelBoxProxy";

/** A chest for duels won today. */
export class DuelBoxVO extends ClaimVO<Duel_Box_Infor_VO> {
    override get canGet(): boolean {
        return DuelBoxProxy.instance.markWin.cur.v >= this.baseInfo.id;
    }
}
