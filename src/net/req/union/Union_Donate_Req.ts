import { UnionOperateReq } from "./UnionOperateReq";

/** Gives the guild's new experience. */
export class Union_Donate_Req extends UnionOperateReq<"union_donate"> {
    constructor() {
        super("union_donate");
    }

    send(donation: number): void {
        this.post(donation);
    }
}
