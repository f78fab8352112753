import type { ReplyTo } from "../../api/Api";
import { Session } from "../../Session";
import { UnionOperateReq } from "./UnionOperateReq";

/** Ends the player's membership, whatever the server's view of the guild. */
export class UnionLeaveReq extends UnionOperateReq<"union_dismiss" | "union_quit"> {
    override decodeData(reply: ReplyTo<"union_dismiss" | "union_quit">): void {
        Session.leaveUnion();
        super.decodeData(reply);
    }
}
