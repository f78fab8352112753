/*
 * Names a stage to the server and stores the war state that comes back. Replies of type 1 or 2
 * never reach confirmData, so they leave FarwarProxy untouched.
 */
import type { FarwarState } from "../../api/union";
import { keepFarwarState } from "./keepFarwarState";
import { UnionOperateReq } from "./UnionOperateReq";

/** Leaves a stage without a win. */
export class Farwar_Finish_Req extends UnionOperateReq<"union_farwar_finish"> {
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
