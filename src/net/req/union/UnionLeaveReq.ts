import { LordProxy } from "../../../model/lord/LordProxy";
import { UnionProxy } from "../../../model/union/UnionProxy";
import type { Reply } from "../../BaseReq";
import { UnionOperateReq } from "./UnionOperateReq";

/** Ends the player's membership, whatever the server's view of the guild. */
export class UnionLeaveReq extends UnionOperateReq {
    override decodeData(reply: Reply<{ type: number; data: unknown }>): void {
        UnionProxy.instance.data = null;
        LordProxy.instance.setUnion(false);
        super.decodeData(reply);
    }
}
