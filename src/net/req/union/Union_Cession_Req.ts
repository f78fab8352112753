/*
 * Posts the chosen member's uid and leaves the reply, lost guild or rank included, to
 * UnionOperateReq.
 */
import { UnionOperateReq } from "./UnionOperateReq";

/** Makes another member the leader. */
export class Union_Cession_Req extends UnionOperateReq<"union_cession"> {
    constructor() {
        super("union_cession");
    }

    send(uid: number): void {
        this.post(uid);
    }
}
