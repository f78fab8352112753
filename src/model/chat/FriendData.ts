/*
 * Keeps a friend's identity and online flag; the unread marks live elsewhere, in
 * `FriendProxy.unread` and on the chat lines, so another object with the same uid shows the same
 * marks.
 */
import { ChatChannel } from "../../net/api/ChatChannel";
import type { ChatData } from "./ChatData";
import { ChatProxy } from "./ChatProxy";
import { FriendProxy } from "./FriendProxy";

export class FriendData {
    readonly uid: number;
    isOnline: boolean;

    constructor(
        uid: number,
        readonly nickname: string,
        status: number,
    ) {
        // Converted because the set of unread ids and the lines are matched strictly, where "7" is
        // not 7.
        this.uid = Number(uid);
        this.isOnline = status >= 1;
    }

    /** Has unread messages. */
    get hasDot(): boolean {
        return FriendProxy.instance.unread.has(this.uid);
    }
    set hasDot(on: boolean) {
        FriendProxy.instance.unread[on ? "add" : "delete"](this.uid);
    }

    /** Has messages received while the player was offline. */
    get hasCache(): boolean {
        return this.lines.some(line => line.isFriendCache);
    }

    /** Any value marks them as read. */
    set hasCache(_value: boolean) {
        for (const line of this.lines) line.isFriendCache = false;
    }

    /**
     * The array is new but its lines are shared, so clearing their flag reaches the channel's own
     * list.
     */
    private get lines(): ChatData[] {
        return ChatProxy.instance.handles[ChatChannel.FRIENDS].list.filter(line => line.uid === this.uid);
    }
}
