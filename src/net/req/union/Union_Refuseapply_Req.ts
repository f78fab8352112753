/*
 * Turns down the applicant with this uid; UnionOperateReq handles the reply.
 */
import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Refuseapply_Req extends UnionOperateReq<"union_refuseapply"> {
    constructor() {
        super("union_refuseapply");
    }

    send(uid: number): void {
        this.post(uid);
    }
}
