import { FriendData } from "../../../model/chat/FriendData";
import { FriendProxy } from "../../../model/chat/FriendProxy";
import type { Reply } from "../../api/Api";
import type { FriendRecord } from "../../api/social";
import { TokenReq } from "../../TokenReq";

export class Friend_Get_List_Req extends TokenReq<"friend_get_list", []> {
    constructor() {
        super("friend_get_list", true);
    }

    send(): void {
        this.post("", false, 0);
    }

    override decodeData({ content }: Reply<FriendRecord[]>): void {
        FriendProxy.instance.listLoaded = true;
        FriendProxy.instance.list = content.map(({ uid, nickname, status }) => new FriendData(uid, nickname, status));
        this.finish();
    }
}
