import { LoopTimer } from "../../core/timer/LoopTimer";
import { single } from "../../engine/single";
import { ask } from "../../net/ask";
import { Chat_Online_Req } from "../../net/req/chat/Chat_Online_Req";
import { Chat_Open_Req } from "../../net/req/chat/Chat_Open_Req";
import { SocketProxy } from "../../net/socket/SocketProxy";
import { SocketRoute } from "../../net/socket/SocketRoute";
import { StoreProxy } from "../../net/store/StoreProxy";
import { platform } from "../../platform/platform";
import { LordProxy } from "../lord/LordProxy";
import { VipProxy } from "../pay/VipProxy";
import { ChatData, type ChatRecord } from "./ChatData";
import { ChatHandler } from "./ChatHandler";

const HEARTBEAT = 15;

/** What is said in the chat while its hall is open. */
export class ChatProxy {
    static get instance(): ChatProxy {
        return single(ChatProxy);
    }

    /** By channel: everybody, friends, the guild. */
    readonly handles = [0, 1, 2].map(type => new ChatHandler(type));
    topic = "";
    private callback: ((line: ChatData) => void) | null = null;
    private owner: unknown = null;
    private readonly heart = new LoopTimer(2);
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

    /** The line shows when the server sends it back. */
    async send(channel: number, target: number, text: string): Promise<void> {
        await platform.checkSensitive(2, text);
        const { nickname } = StoreProxy.instance.store;
        const line = [channel, target, nickname, text, LordProxy.instance.vo.level.v, VipProxy.instance.level.v];
        if (SocketProxy.instance.so.connected) SocketProxy.instance.send(SocketRoute.CHAT, line);
    }

    receive(record: ChatRecord): void {
        const line = new ChatData(record);
        this.handles[line.type]?.addData(line);
        this.callback?.call(this.owner, line);
    }

    startHeart(): void {
        this.heart.start(HEARTBEAT, this.loopHeart, this);
    }

    loopHeart(): void {
        if (SocketProxy.instance.so.connected) SocketProxy.instance.send(SocketRoute.PING, "");
    }

    clean(): void {
        this.heart.stop();
        for (const handle of this.handles) handle.clean();
        this.callback = this.owner = null;
    }
}
