import { FarwarStateReq } from "./FarwarStateReq";

/** Leaves a stage without a win. */
export class Farwar_Finish_Req extends FarwarStateReq {
    constructor() {
        super("union_farwar_finish");
    }

    send(stage: number): void {
        this.post(stage);
    }
}
