import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { single } from "../../engine/single";
import { NO_FRIEND } from "../../net/api/social";
import { ask } from "../../net/ask";
import { Friend_Add_Apply_Req } from "../../net/req/chat/Friend_Add_Apply_Req";
import { Friend_Get_List_Req } from "../../net/req/chat/Friend_Get_List_Req";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";
import type { FriendData } from "./FriendData";

/** The player's friends. */
export class FriendProxy {
    static get instance(): FriendProxy {
        return single(FriendProxy);
    }

    list: FriendData[] = [];
    /** False when the list has to be requested again. */
    listLoaded = false;
    /** Whom the player is talking to. */
    cur: FriendData | null = null;
    /** User ids with unread messages; may be filled before the friend list is loaded. */
    readonly unread = new Set<number>();
    /** There is a new friend request. */
    hasApply = false;
    private readonly applyReq = new Friend_Add_Apply_Req();

    /** Resets the list for another player on this page. */
    startNew(): void {
        this.initilize();
        this.list = [];
        this.hasApply = false;
    }

    initilize(): void {
        this.listLoaded = false;
        this.unread.clear();
    }

    /** False when the server did not answer. */
    async reqList(): Promise<boolean> {
        return (await ask(new Friend_Get_List_Req())) !== null;
    }

    /** A list that was loaded before the chat was opened may still hold somebody who has ended the friendship. */
    async reqAddapply(uid: number): Promise<void> {
        if (this.isExist(uid) && !this.listLoaded) await this.reqList();
        if (this.isExist(uid)) Notice.popText(Lang.load(ModelText.ALREADY_FRIENDS));
        else this.applyReq.send(uid);
    }

    /** Only sent for friends, so an unknown user is a new friend, and the list has to be loaded again. Sorts those online first. */
    checkStatus(uid: number, status: number): void {
        if (status === NO_FRIEND) {
            this.remove(uid);
            return;
        }
        const friend = this.getFriend(uid);
        if (!friend) this.listLoaded = false;
        else {
            friend.isOnline = status >= 1;
            this.list.sort((a, b) => Number(b.isOnline) - Number(a.isOnline));
        }
        EventManager.dispatchEvent(EventName.FRIEND_STATUS, friend);
    }

    /** The friendship has ended. */
    remove(uid: number): void {
        const friend = this.getFriend(uid);
        if (!friend) return;
        this.list = this.list.filter(one => one !== friend);
        friend.hasDot = false;
        if (this.cur === friend) this.cur = null;
        EventManager.dispatchEvent(EventName.FRIEND_STATUS, friend);
    }

    noteApply(on = true): void {
        this.hasApply = on;
        EventManager.dispatchEvent(EventName.FRIEND_APPLY);
    }

    setDotEnable(uid: number): void {
        this.unread.add(Number(uid));
    }

    isExist(uid: number): boolean {
        return this.getFriend(uid) !== null;
    }

    getFriend(uid: number): FriendData | null {
        return this.list.find(friend => friend.uid === Number(uid)) ?? null;
    }
}
