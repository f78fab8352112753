/*
 * Reports a stage as won and passes the lock and finish lists of the reply to FarwarProxy before
 * super.confirmData finishes the request.
 */
import type { FarwarState } from "../../api/union";
import { keepFarwarState } from "./keepFarwarState";
import { UnionOperateReq } from "./UnionOperateReq";

export class Farwar_Win_Req extends UnionOperateReq<"union_farwar_win"> {
    constructor() {
        super("union_farwar_win");
    }

    send(stage: number): void {
        this.post(stage);
    }

    override confirmData(state: FarwarState): void {
        keepFarwarState(state);
        super.confirmData(state);
    }
}
