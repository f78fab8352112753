import { FriendProxy } from "../../../model/chat/FriendProxy";
import type { Reply } from "../../BaseReq";
import { TokenReq } from "../../TokenReq";

export class Friend_Apply_Agree_Req extends TokenReq {
    constructor() {
        super("friend_apply_agree", true);
    }

    send(uid: number): void {
        this.post(uid);
    }

    override decodeData(reply: Reply): void {
        FriendProxy.instance.listLoaded = false;
        super.decodeData(reply);
    }
}
