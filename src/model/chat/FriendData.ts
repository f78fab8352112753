import type { ChatData } from "./ChatData";
import { ChatProxy } from "./ChatProxy";

export class FriendData {
    isOnline: boolean;
    /** Said something that the player has not seen. */
    hasDot = false;

    constructor(
        readonly uid: number,
        readonly nickname: string,
        status: number,
    ) {
        this.isOnline = status >= 1;
    }

    /** Some of his lines came while the player was away. */
    get hasCache(): boolean {
        return this.lines.some(line => line.isFriendCache);
    }

    /** Any value: they are read. */
    set hasCache(_value: boolean) {
        for (const line of this.lines) line.isFriendCache = false;
    }

    private get lines(): ChatData[] {
        return ChatProxy.instance.handles[1].list.filter(line => line.uid === Number(this.uid));
    }
}
