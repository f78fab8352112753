import { UnionOperateReq } from "./UnionOperateReq";

/** Holds a stage for the player's battle. */
export class Farwar_Start_Req extends UnionOperateReq<"union_farwar_start"> {
    constructor() {
        super("union_farwar_start");
    }

    send(stage: number): void {
        this.post(stage);
    }
}
