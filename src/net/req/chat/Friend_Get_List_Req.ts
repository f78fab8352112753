/*
 * Loads the friends into `FriendProxy`, replacing the old list whole. The callback gets no
 * arguments and reads the list there.
 */
import { FriendData } from "../../../model/chat/FriendData";
import { FriendProxy } from "../../../model/chat/FriendProxy";
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";

export class Friend_Get_List_Req extends TokenReq<"friend_get_list", []> {
    override readonly waits = true;

    constructor() {
        super("friend_get_list", true);
    }

    send(): void {
        this.post("", false, 0);
    }

    override decodeData({ content }: ReplyTo<"friend_get_list">): void {
        // Set before `finish`, so the callback finds both flag and list up to date.
        FriendProxy.instance.listLoaded = true;
        FriendProxy.instance.list = content.map(({ uid, nickname, status }) => new FriendData(uid, nickname, status));
        this.finish();
    }
}
