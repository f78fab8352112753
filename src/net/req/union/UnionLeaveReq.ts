import type { Reply } from "../../api/Api";
import type { Operated } from "../../api/union";
import { Session } from "../../Session";
import { UnionOperateReq } from "./UnionOperateReq";

/** Ends the player's membership, whatever the server's view of the guild. */
export class UnionLeaveReq extends UnionOperateReq<"union_dismiss" | "union_quit"> {
    override decodeData(reply: Reply<Operated<unknown>>): void {
        Session.leaveUnion();
        super.decodeData(reply);
    }
}
