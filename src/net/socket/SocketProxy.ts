/*
 * Connects to the chat server and hands each incoming frame to the model that owns it. Frames in
 * both directions are URI-encoded JSON with a route and content; outgoing ones also carry the
 * session token. TextSocket manages the connection itself, while this class chooses the receiver
 * by route and drops frames with other routes.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { single } from "../../engine/single";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { Notice } from "../../model/notify";
import type { ServerFrames } from "../api/social";
import { NetText } from "../NetText";
import { Session } from "../Session";
import { StoreProxy } from "../store/StoreProxy";
import { SocketRoute } from "./SocketRoute";
import { TextSocket } from "./TextSocket";

/** The WebSocket over which the server pushes chat and the status of friends. */
export class SocketProxy {
    static get instance(): SocketProxy {
        return single(SocketProxy);
    }

    /**
     * The second callback runs only when an open connection breaks, not after a deliberate close.
     */
    readonly so = new TextSocket(
        text => this.receive(text),
        () => ChatProxy.instance.noteBreak(),
    );

    /** False when the connection fails, after a message to the player. */
    async connect(): Promise<boolean> {
        Notice.lock(Lang.load(NetText.CHAT_CONNECTING));
        // A refused or timed-out attempt resolves to false instead of rejecting, so the unlock
        // below is reached then too.
        const isOpen = await this.so.connect(ConstData.URL_WS);
        Notice.unlock();
        if (!isOpen) Notice.popText(Lang.load(NetText.CHAT_FAILED));
        return isOpen;
    }

    /** Only while `so.connected`. */
    send(route: string, content: unknown): void {
        // The token is read at each send, so a frame carries that of the current session.
        this.so.send(encodeURIComponent(JSON.stringify({ token: StoreProxy.instance.store.token, route, content })));
    }

    private receive(text: string): void {
        const frame = readFrame(text);
        if (!frame) return;
        const { route, content } = frame;
        switch (route) {
            case SocketRoute.BROADCAST_CHAT:
                ChatProxy.instance.receive(content as ServerFrames["broadcast.chat"]);
                break;
            case SocketRoute.BROADCAST_STATUS: {
                const { uid, status } = content as ServerFrames["broadcast.chatstatus"];
                FriendProxy.instance.checkStatus(uid, status);
                break;
            }
            case SocketRoute.BROADCAST_APPLY:
                FriendProxy.instance.noteApply();
                break;
            case SocketRoute.ERROR100:
                // Closing first detaches the socket in TextSocket, so its later close event does
                // not reach noteBreak as a lost connection.
                this.so.close();
                Session.end(String(content));
                break;
            case SocketRoute.ERROR101:
                // Unlike ERROR100, this keeps both the socket and the session; only the pending
                // wait ends, with false, before the server's message appears.
                ChatProxy.instance.endWait(false);
                Notice.serverSays(String(content));
                break;
        }
    }
}

/** Null when the text cannot be parsed. */
function readFrame(text: string): { route: string; content: unknown } | null {
    // Both steps can throw: decodeURIComponent on a malformed escape such as a lone "%",
    // JSON.parse on broken JSON. Either way receive ignores the frame and the connection stays
    // open.
    try {
        return JSON.parse(decodeURIComponent(text));
    } catch {
        return null;
    }
}
