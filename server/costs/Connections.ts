import type { Server } from "node:http";
import type { Socket } from "node:net";
import { totalmem } from "node:os";
import type { WebSocket, WebSocketServer } from "ws";
import { networkOf } from "../accounts/visitors";

/** Milliseconds: nobody who takes nothing for so long, or twice as long, is still there; so long a chat may be silent, and nobody's. */
const STALLED = 20_000;
const SILENT = 60_000;
const UNKNOWN = 10_000;
/** Of one chat: frames in a second, and bytes that it has not taken. */
const MOST_FRAMES = 100;
const MOST_UNREAD = 256 << 10;
/** Bytes that a connection takes besides those which wait to be sent, and that all may take together. */
const BASE = 16 << 10;
const MOST = Math.min(1 << 30, totalmem() / 4);

interface Chat {
    until: number;
    frames: number;
}

/**
 * The memory that visitors hold by not taking what they are sent. As a whole school may share one address, nobody is limited while there is
 * enough; when there is not, whoever holds most is cut off.
 */
export class Connections {
    private readonly owners = new Map<Socket, string>();
    private readonly chats = new Map<WebSocket, Chat>();

    constructor(http: Server, chat: WebSocketServer) {
        http.setTimeout(STALLED);
        http.on("connection", (socket: Socket) => {
            this.owners.set(socket, networkOf(socket.remoteAddress ?? ""));
            socket.once("close", () => this.owners.delete(socket));
        });
        chat.on("connection", socket => {
            const line = { until: performance.now() + UNKNOWN, frames: 0 };
            const count = () => ++line.frames > MOST_FRAMES && socket.terminate();
            socket.on("ping", count).on("pong", count).on("message", count);
            socket.on("message", () => {
                line.until = performance.now() + SILENT;
            });
            this.chats.set(socket, line);
            socket.once("close", () => this.chats.delete(socket));
        });
    }

    /** Behind a proxy only a request tells whose connection it is. */
    belongs(socket: Socket, address: string): void {
        if (this.owners.has(socket)) this.owners.set(socket, networkOf(address));
    }

    /** Called every second. */
    look(): void {
        const now = performance.now();
        for (const [socket, line] of this.chats) {
            if (now > line.until || socket.bufferedAmount > MOST_UNREAD) socket.terminate();
            line.frames = 0;
        }
        this.relieve();
    }

    private relieve(): void {
        const held = new Map<string, number>();
        let total = 0;
        for (const [socket, owner] of this.owners) {
            const size = BASE + socket.writableLength;
            held.set(owner, (held.get(owner) ?? 0) + size);
            total += size;
        }
        if (total <= MOST) return;
        const sorted = [...this.owners].sort(
            ([one, a], [other, b]) => held.get(b)! - held.get(a)! || other.writableLength - one.writableLength,
        );
        for (const [socket] of sorted) {
            if (total <= MOST) break;
            total -= BASE + socket.writableLength;
            socket.destroy();
        }
    }
}
