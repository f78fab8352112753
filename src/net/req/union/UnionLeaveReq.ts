import { LordProxy } from "../../../model/lord/LordProxy";
import { UnionProxy } from "../../../model/union/UnionProxy";
import type { Reply } from "../../api/Api";
import type { Operated } from "../../api/union";
import { UnionOperateReq } from "./UnionOperateReq";

/** Ends the player's membership, whatever the server's view of the guild. */
export class UnionLeaveReq extends UnionOperateReq<"union_dismiss" | "union_quit"> {
    override decodeData(reply: Reply<Operated<unknown>>): void {
        UnionProxy.instance.data = null;
        LordProxy.instance.setUnion(false);
        super.decodeData(reply);
    }
}
