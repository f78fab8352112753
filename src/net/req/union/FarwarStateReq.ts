import { FarwarProxy } from "../../../model/union/FarwarProxy";
import type { FarwarState } from "../../api/union";
import { UnionOperateReq } from "./UnionOperateReq";

/** A request that brings the state of the guild's war. */
export class FarwarStateReq extends UnionOperateReq<"union_farwar_enter" | "union_farwar_win" | "union_farwar_finish"> {
    override confirmData(state: FarwarState): void {
        FarwarProxy.instance.updateLock(state.lock);
        FarwarProxy.instance.updateFinish(state.finish);
        super.confirmData(state);
    }
}
