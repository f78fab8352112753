/*
 * Asks for the state of the guild's war and stores it before super.confirmData finishes the
 * request, so callbacks read current values.
 */
import type { FarwarState } from "../../api/union";
import { keepFarwarState } from "./keepFarwarState";
import { UnionOperateReq } from "./UnionOperateReq";

export class Farwar_Enter_Req extends UnionOperateReq<"union_farwar_enter"> {
    constructor() {
        super("union_farwar_enter");
    }

    override confirmData(state: FarwarState): void {
        keepFarwarState(state);
        super.confirmData(state);
    }
}
