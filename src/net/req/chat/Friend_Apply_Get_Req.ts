/*
 * Fetches the pending friend requests. Each entry of the reply is JSON text that `FriendApplyData`
 * parses, so one malformed entry throws before the request finishes.
 */
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";
import { FriendApplyData } from "./FriendApplyData";

export class Friend_Apply_Get_Req extends TokenReq<"friend_apply_get", [list: FriendApplyData[]]> {
    override readonly waits = true;

    constructor() {
        super("friend_apply_get", true);
    }

    send(): void {
        this.post("");
    }

    override decodeData({ content }: ReplyTo<"friend_apply_get">): void {
        this.finish(content.map(text => new FriendApplyData(text)));
    }
}
