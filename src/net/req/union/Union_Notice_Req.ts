/*
 * Posts a new notice for the guild; UnionOperateReq handles the reply.
 */
import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Notice_Req extends UnionOperateReq<"union_notice"> {
    constructor() {
        super("union_notice");
    }

    send(notice: string): void {
        this.post(notice);
    }
}
