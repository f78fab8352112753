import type { Server, ServerResponse } from "node:http";
import type { Socket } from "node:net";
import { totalmem } from "node:os";
import type { WebSocket, WebSocketServer } from "ws";
import { networkOf } from "../accounts/visitors";

/** Timeout in milliseconds of a connection that transfers nothing. */
const STALLED = 20_000;
/** Timeout of a chat without frames, before and after its first. Timers of a hidden tab, and so its heartbeats, run once a minute. */
const UNKNOWN = 10_000;
const SILENT = 90_000;
/** Limits of one chat: frames per second, and bytes waiting to be sent. */
const MOST_FRAMES = 100;
const MOST_UNREAD = 256 << 10;
/** Estimated bytes of a connection apart from those waiting to be sent. */
const BASE = 16 << 10;
/** Bytes of all connections together; a container may have less memory than its machine. */
const MOST = Math.min(1 << 30, totalmem() / 4, (process.constrainedMemory() || Number.POSITIVE_INFINITY) / 4);
/** Unanswered requests on one connection. Today's browsers and proxies do not pipeline, so they have one. */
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
 * Limits the memory of connections whose clients do not read. There is no limit per address, as a whole school may share one; only when all
 * connections together exceed `MOST`, those of the address that holds most are closed.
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

    /** False if the connection has been closed. `address`: the visitor's, which behind a proxy only the request tells. */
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
