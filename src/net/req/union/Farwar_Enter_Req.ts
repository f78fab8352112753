import { FarwarStateReq } from "./FarwarStateReq";

export class Farwar_Enter_Req extends FarwarStateReq {
    constructor() {
        super("union_farwar_enter");
    }
}
