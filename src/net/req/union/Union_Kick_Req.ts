/*
 * Removes the member with this uid; UnionOperateReq handles the reply.
 */
import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Kick_Req extends UnionOperateReq<"union_kick"> {
    constructor() {
        super("union_kick");
    }

    send(uid: number): void {
        this.post(uid);
    }
}
