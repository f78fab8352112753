/*
 * Accepts a friend request by posting the bare uid.
 */
import { FriendProxy } from "../../../model/chat/FriendProxy";
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";

export class Friend_Apply_Agree_Req extends TokenReq<"friend_apply_agree"> {
    constructor() {
        super("friend_apply_agree", true);
    }

    send(uid: number): void {
        this.post(uid);
    }

    override decodeData(reply: ReplyTo<"friend_apply_agree">): void {
        // Cleared before the base class handles the reply, so whatever runs from there already
        // sees the list as stale.
        FriendProxy.instance.listLoaded = false;
        super.decodeData(reply);
    }
}
