import { ConstData } from "../../core/ConstData";
import { RealTimer } from "../../core/timer/RealTimer";
import { single } from "../../engine/single";
import type { ChatRecord } from "../../net/api/social";
import { ask } from "../../net/ask";
import { Chat_Online_Req } from "../../net/req/chat/Chat_Online_Req";
import { Chat_Open_Req } from "../../net/req/chat/Chat_Open_Req";
import { SocketProxy } from "../../net/socket/SocketProxy";
import { SocketRoute } from "../../net/socket/SocketRoute";
import { StoreProxy } from "../../net/store/StoreProxy";
import { platform } from "../../platform/platform";
import { LordProxy } from "../lord/LordProxy";
import { VipProxy } from "../pay/VipProxy";
import { UnionProxy } from "../union/UnionProxy";
import { ChatData } from "./ChatData";
import { ChatHandler } from "./ChatHandler";

/** Seconds between two signs of life, before a broken line is tried again, and until one's own line must have come back. */
const HEARTBEAT = 15;
const RETRY = 3;
const ECHO = 5;

/** What is said in the chat while its hall is open. */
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
    private readonly onlineReq = new Chat_Online_Req();
    private readonly openReq = new Chat_Open_Req();

    /** How many are in the chat; null when the server did not answer. */
    async reqOnline(): Promise<number | null> {
        return (await ask(this.onlineReq))?.[0] ?? null;
    }

    /** The hall hears of every line. False when the server did not answer. */
    async reqOpen(callback: (line: ChatData) => void, owner: unknown): Promise<boolean> {
        this.callback = callback;
        this.owner = owner;
        return (await ask(this.openReq)) !== null;
    }

    /** The line shows when the server sends it back; false when it does not, as the connection only seems to be there. */
    async send(channel: number, target: number, text: string): Promise<boolean> {
        await platform.checkSensitive(2, text);
        const { nickname } = StoreProxy.instance.store;
        const line = [channel, target, nickname, text, LordProxy.instance.vo.level.v, VipProxy.instance.level.v];
        if (!SocketProxy.instance.so.connected) return false;
        SocketProxy.instance.send(SocketRoute.CHAT, line);
        return new Promise(done => {
            this.heard = done;
            this.echo.start(ECHO, () => {
                this.endWait(false);
                void this.reopen();
            });
        });
    }

    /** The player's line has come back, or it will not. */
    endWait(heard: boolean): void {
        this.echo.stop();
        this.heard?.(heard);
        this.heard = null;
    }

    receive(record: ChatRecord): void {
        const line = new ChatData(record);
        if (line.isSelf) this.endWait(true);
        this.handles[line.type]?.addData(line);
        this.callback?.call(this.owner, line);
    }

    startHeart(): void {
        this.heart.start(HEARTBEAT, this.loopHeart, this);
    }

    loopHeart(): void {
        if (SocketProxy.instance.so.connected) SocketProxy.instance.send(SocketRoute.PING, "");
        this.startHeart();
    }

    /** As long as the hall is open, a broken connection is made again by itself. */
    async reopen(): Promise<void> {
        if (!this.callback) return;
        const isOpen = await SocketProxy.instance.so.connect(ConstData.URL_WS);
        if (!this.callback) return;
        if (!isOpen) {
            this.heart.start(RETRY, this.reopen, this);
            return;
        }
        this.enter();
        const [everybody, friends] = this.handles;
        const before = [everybody.list, friends.list];
        const answered = await ask(this.openReq);
        const now = [everybody.list, friends.list];
        [everybody.list, friends.list] = before;
        if (!answered) return;
        everybody.renew(now[0]);
        // The server keeps private lines only until they were read.
        friends.renew([...before[1], ...now[1]]);
    }

    /** The first word on an open line. */
    enter(): void {
        SocketProxy.instance.send(SocketRoute.LOGINCHAT, UnionProxy.instance.curID);
        this.startHeart();
    }

    clean(): void {
        this.heart.stop();
        this.endWait(false);
        for (const handle of this.handles) handle.clean();
        this.callback = this.owner = null;
    }
}
