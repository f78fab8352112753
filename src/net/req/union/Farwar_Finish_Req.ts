import { type FarwarState, keepFarwarState } from "./FarwarState";
import { UnionOperateReq } from "./UnionOperateReq";

/** Leaves a stage without a win. */
export class Farwar_Finish_Req extends UnionOperateReq<FarwarState> {
    constructor() {
        super("union_farwar_finish");
    }

    send(stage: number): void {
        this.post(stage);
    }

    override confirmData(state: FarwarState): void {
        keepFarwarState(state);
        super.confirmData(state);
    }
}
