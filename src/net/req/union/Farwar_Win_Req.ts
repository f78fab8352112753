import { FarwarStateReq } from "./FarwarStateReq";

export class Farwar_Win_Req extends FarwarStateReq {
    constructor() {
        super("union_farwar_win");
    }

    send(stage: number): void {
        this.post(stage);
    }
}
