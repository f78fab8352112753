import { type FarwarState, keepFarwarState } from "./FarwarState";
import { UnionOperateReq } from "./UnionOperateReq";

export class Farwar_Enter_Req extends UnionOperateReq<FarwarState> {
    constructor() {
        super("union_farwar_enter");
    }

    override confirmData(state: FarwarState): void {
        keepFarwarState(state);
        super.confirmData(state);
    }
}
