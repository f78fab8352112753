import { ConstData } from "../../core/ConstData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { RealTimer } from "../../core/timer/RealTimer";
import { single } from "../../engine/single";
import { ChatChannel } from "../../net/api/ChatChannel";
import type { ChatRecord } from "../../net/api/social";
import { ask } from "../../net/ask";
import { Chat_Online_Req } from "../../net/req/chat/Chat_Online_Req";
import { Chat_Open_Req } from "../../net/req/chat/Chat_Open_Req";
import { Friend_Apply_Get_Req } from "../../net/req/chat/Friend_Apply_Get_Req";
import { Session } from "../../net/Session";
import { SocketProxy } from "../../net/socket/SocketProxy";
import { SocketRoute } from "../../net/socket/SocketRoute";
import { StoreProxy } from "../../net/store/StoreProxy";
import { platform } from "../../platform/platform";
import { LordProxy } from "../lord/LordProxy";
import { VipProxy } from "../pay/VipProxy";
import { UnionProxy } from "../union/UnionProxy";
import { ChatData } from "./ChatData";
import { ChatHandler } from "./ChatHandler";
import { FriendProxy } from "./FriendProxy";

/** Seconds between two heartbeats, before reconnecting, and until the player's own message must have been echoed. */
const HEARTBEAT = 15;
const RETRY = 3;
const ECHO = 5;

/** The chat messages while the chat window is open. */
export class ChatProxy {
    static get instance(): ChatProxy {
        return single(ChatProxy);
    }

    /** By `ChatChannel`. */
    readonly handles = [0, 1, 2].map(type => new ChatHandler(type));
    topic = "";
    private callback: ((line: ChatData) => void) | null = null;
    private owner: unknown = null;
    private readonly heart = new RealTimer();
    private readonly echo = new RealTimer();
    private heard: ((heard: boolean) => void) | null = null;
    /** Time of the guild's last line before the chat window was opened: its tab shows only what is said from then on. */
    private past: string | null = null;

    /** The number of players in the chat; null without an accepted reply. */
    async reqOnline(): Promise<number | null> {
        return (await ask(new Chat_Online_Req()))?.[0] ?? null;
    }

    /** `callback` is called for every message. False without an accepted reply. */
    async reqOpen(callback: (line: ChatData) => void, owner: unknown): Promise<boolean> {
        this.callback = callback;
        this.owner = owner;
        this.past = null;
        return this.catchUp();
    }

    /** Fetches the messages and friend requests missed while there was no connection. */
    private async catchUp(): Promise<boolean> {
        const [content] = (await ask(new Chat_Open_Req())) ?? [];
        if (!content) return false;
        this.topic = content.topic;
        const lines = (content.list ?? []).map(record => new ChatData(record));
        this.past ??= lines.filter(({ type }) => type === ChatChannel.UNION).at(-1)?.time ?? "";
        for (const line of lines) if (line.type !== ChatChannel.UNION || line.time > this.past) this.hear(line);
        for (const text of content.friendCache ?? []) this.hear(new ChatData(JSON.parse(text), true));
        const [applies] = (await ask(new Friend_Apply_Get_Req())) ?? [];
        if (applies) FriendProxy.instance.noteApply(applies.length > 0);
        return true;
    }

    /** Sends a message, which shows when the server echoes it. False without an echo, as the connection is dead then. */
    async send(channel: number, target: number, text: string): Promise<boolean> {
        if (!(await platform.checkSensitive(2, text))) return false;
        const { nickname } = StoreProxy.instance.store;
        const line = [channel, target, nickname, text, LordProxy.instance.vo.level.v, VipProxy.instance.level.v];
        if (!SocketProxy.instance.so.connected) return false;
        SocketProxy.instance.send(SocketRoute.CHAT, line);
        return new Promise(done => {
            this.heard = done;
            this.echo.start(ECHO, () => {
                this.endWait(false);
                SocketProxy.instance.so.close();
                void this.reopen();
            });
        });
    }

    /** The server keeps what a friend says until the player has read it. */
    noteRead(uid: number): void {
        if (SocketProxy.instance.so.connected) SocketProxy.instance.send(SocketRoute.READ, uid);
    }

    /** Ends the wait for the echo of the player's message; `heard`: it has arrived. */
    endWait(heard: boolean): void {
        this.echo.stop();
        this.heard?.(heard);
        this.heard = null;
    }

    receive(record: ChatRecord): void {
        const line = new ChatData(record);
        if (line.isSelf) this.endWait(true);
        // only its members hear what a guild says
        if (line.type === ChatChannel.UNION) Session.learn({ union: line.param });
        this.hear(line);
    }

    private hear(line: ChatData): void {
        const handler = this.handles[line.type];
        if (!handler || handler.has(line)) return;
        handler.addData(line);
        this.callback?.call(this.owner, line);
    }

    startHeart(): void {
        this.heart.start(HEARTBEAT, this.loopHeart, this);
    }

    loopHeart(): void {
        if (!SocketProxy.instance.so.connected) return void this.reopen();
        SocketProxy.instance.send(SocketRoute.PING, "");
        this.startHeart();
    }

    /** The chat window is open. */
    private get isWanted(): boolean {
        return this.callback !== null;
    }

    /** The connection broke. The next one may break at once too, so there is always a pause between two. */
    noteBreak(): void {
        if (this.isWanted) this.heart.start(RETRY, this.reopen, this);
    }

    /** Reconnects automatically while the chat window is open. */
    async reopen(): Promise<void> {
        if (!this.isWanted) return;
        const { so } = SocketProxy.instance;
        if (!so.connected && (await so.connect(ConstData.URL_WS)) && this.isWanted) this.enter();
        const isBack = this.isWanted && so.connected && (await this.catchUp());
        if (!this.isWanted) return;
        if (!isBack) {
            this.heart.start(so.connected ? HEARTBEAT : RETRY, this.reopen, this);
            return;
        }
        this.startHeart();
        FriendProxy.instance.listLoaded = false;
        EventManager.dispatchEvent(EventName.FRIEND_STATUS, null);
    }

    /** Logs in on a new connection. */
    enter(): void {
        SocketProxy.instance.send(SocketRoute.LOGINCHAT, UnionProxy.instance.curID);
        this.startHeart();
    }

    /** Clears the messages; the server repeats those that it keeps. */
    clean(): void {
        this.heart.stop();
        this.endWait(false);
        for (const handle of this.handles) handle.clean();
        this.callback = this.owner = null;
    }

    /** Resets the chat for another player on this page. */
    startNew(): void {
        for (const handle of this.handles) handle.clean();
        FriendProxy.instance.startNew();
    }
}
