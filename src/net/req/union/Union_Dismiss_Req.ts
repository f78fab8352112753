/*
 * Dissolves the guild; UnionLeaveReq clears the local membership on the reply.
 */
import { UnionLeaveReq } from "./UnionLeaveReq";

export class Union_Dismiss_Req extends UnionLeaveReq {
    constructor() {
        super("union_dismiss");
    }
}
