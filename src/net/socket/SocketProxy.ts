import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { single } from "../../engine/single";
import type { ChatRecord } from "../../model/chat/ChatData";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { Notice } from "../../model/notify";
import { StoreProxy } from "../store/StoreProxy";
import { SocketRoute } from "./SocketRoute";
import { TextSocket } from "./TextSocket";

/** The line over which the server pushes chat and news of friends. */
export class SocketProxy {
    static get instance(): SocketProxy {
        return single(SocketProxy);
    }

    readonly so = new TextSocket(text => this.receive(text));

    /** Ends once the line is open; when it does not open, the player is told and the wait does not end. */
    connect(): Promise<void> {
        Notice.lock(Lang.load(688));
        return new Promise(done => {
            this.so.connect(ConstData.URL_WS).then(
                () => {
                    Notice.unlock();
                    done();
                },
                () => {
                    Notice.popText(Lang.load(689));
                    Notice.unlock();
                },
            );
        });
    }

    /** Ask `so.connected` first. */
    send(route: string, content: unknown): void {
        this.so.send(encodeURIComponent(JSON.stringify({ token: StoreProxy.instance.store.token, route, content })));
    }

    private receive(text: string): void {
        const frame = readFrame(text);
        if (!frame) return;
        const { route, content } = frame;
        switch (route) {
            case SocketRoute.BROADCAST_CHAT:
                ChatProxy.instance.receive(content as ChatRecord);
                break;
            case SocketRoute.BROADCAST_STATUS: {
                const { uid, status } = content as { uid: number; status: number };
                FriendProxy.instance.checkStatus(uid, status);
                break;
            }
            case SocketRoute.BROADCAST_APPLY:
                EventManager.dispatchEvent(EventName.FRIEND_APPLY);
                break;
            case SocketRoute.ERROR100:
                this.so.close();
                Notice.confirm(String(content), () => StoreProxy.instance.restartGame(), null, true);
                break;
            case SocketRoute.ERROR101:
                Notice.confirm(String(content));
                break;
        }
    }
}

/** Null when the text is no frame. */
function readFrame(text: string): { route: string; content: unknown } | null {
    try {
        return JSON.parse(decodeURIComponent(text));
    } catch {
        return null;
    }
}
