import type { Server, ServerResponse } from "node:http";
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
/** Requests that one connection may have open: whoever speaks HTTP/1.1 today waits for each answer before he asks again. */
const MOST_OPEN = 10;

interface Line {
    owner: string;
    /** Requests without an answer. */
    open: number;
}

interface Chat {
    until: number;
    frames: number;
}

/**
 * The memory that visitors hold by not taking what they are sent. As a whole school may share one address, nobody is limited while there is
 * enough; when there is not, whoever holds most is cut off.
 */
export class Connections {
    private readonly lines = new Map<Socket, Line>();
    private readonly chats = new Map<WebSocket, Chat>();

    constructor(http: Server, chat: WebSocketServer) {
        http.setTimeout(STALLED);
        http.on("connection", (socket: Socket) => {
            this.lines.set(socket, { owner: networkOf(socket.remoteAddress ?? ""), open: 0 });
            socket.once("close", () => this.lines.delete(socket));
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

    /** Whether the request may be answered. Behind a proxy only it tells whose connection this is. */
    accept(response: ServerResponse, address: string): boolean {
        const { socket } = response.req;
        const line = this.lines.get(socket);
        if (!line || socket.destroyed) return false;
        line.owner = networkOf(address);
        response.once("close", () => line.open--);
        if (++line.open > MOST_OPEN) socket.destroy();
        return !socket.destroyed;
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
        for (const [socket, { owner }] of this.lines) {
            const size = BASE + socket.writableLength;
            held.set(owner, (held.get(owner) ?? 0) + size);
            total += size;
        }
        if (total <= MOST) return;
        const sorted = [...this.lines].sort(
            ([one, a], [other, b]) => held.get(b.owner)! - held.get(a.owner)! || other.writableLength - one.writableLength,
        );
        for (const [socket] of sorted) {
            if (total <= MOST) break;
            total -= BASE + socket.writableLength;
            socket.destroy();
        }
    }
}
