import { UnionOperateReq } from "./UnionOperateReq";

/** Makes another member the leader. */
export class Union_Cession_Req extends UnionOperateReq {
    constructor() {
        super("union_cession");
    }

    send(uid: number): void {
        this.post(uid);
    }
}
