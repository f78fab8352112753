import { type FarwarState, keepFarwarState } from "./FarwarState";
import { UnionOperateReq } from "./UnionOperateReq";

export class Farwar_Win_Req extends UnionOperateReq<FarwarState> {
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
