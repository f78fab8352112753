/*
 * Sends a friend request together with the sender's own nickname, level and VIP level, read from
 * the proxies at each send. When the reply has come, the base class handles it first; then the
 * friend list is marked as stale and a notice is shown.
 */
import { Lang } from "../../../config/Lang";
import { FriendProxy } from "../../../model/chat/FriendProxy";
import { LordProxy } from "../../../model/lord/LordProxy";
import { Notice } from "../../../model/notify";
import { VipProxy } from "../../../model/pay/VipProxy";
import type { ReplyTo } from "../../api/Api";
import { NetText } from "../../NetText";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

/** Asks another player to be friends. */
export class Friend_Add_Apply_Req extends TokenReq<"friend_addapply"> {
    constructor() {
        super("friend_addapply", true);
    }

    send(oppoUid: number): void {
        const { nickname } = StoreProxy.instance.store;
        this.post({ oppoUid, nickname, level: LordProxy.instance.vo.level.v, vip: VipProxy.instance.level.v });
    }

    override decodeData(reply: ReplyTo<"friend_addapply">): void {
        super.decodeData(reply);
        // `Friend_Get_List_Req` sets this flag again once it has stored a new list.
        FriendProxy.instance.listLoaded = false;
        Notice.confirm(Lang.load(NetText.FRIEND_ASKED), null, null, false, "AUDIO_STAR");
    }
}
