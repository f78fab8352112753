import type { ChatRecord } from "../../net/api/social";
import { StoreProxy } from "../../net/store/StoreProxy";

/** A line of the chat. */
export class ChatData {
    readonly sid: number;
    readonly uid: number;
    readonly time: string;
    /** Channel: 0 everybody, 1 a friend, 2 the guild. */
    readonly type: number;
    /** The friend or the guild. */
    readonly param: number;
    readonly nickname: string;
    readonly dialog: string;
    readonly level: number;
    readonly vip: number;

    /** `isFriendCache`: received while the player was offline, and unread. */
    constructor(
        { sid, uid, time, content }: ChatRecord,
        public isFriendCache = false,
    ) {
        this.sid = sid;
        this.uid = Number(uid);
        this.time = time;
        [this.type, , this.nickname, this.dialog, this.level, this.vip] = content;
        this.param = Number(content[1]);
    }

    get isSelf(): boolean {
        return this.uid === Number(StoreProxy.instance.cache.account?.uid);
    }
}
