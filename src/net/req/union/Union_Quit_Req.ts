/*
 * Leaves the guild; UnionLeaveReq drops the local membership on the reply.
 */
import { UnionLeaveReq } from "./UnionLeaveReq";

export class Union_Quit_Req extends UnionLeaveReq {
    constructor() {
        super("union_quit");
    }
}
