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
/** Estimated bytes of a connection, and of an open request (its headers, the file that it reads), apart from those that are counted. */
const BASE = 16 << 10;
const REQUEST = 64 << 10;
/** Bytes of all connections together; a container may have less memory than its machine. */
const MOST = Math.min(1 << 30, totalmem() / 4, (process.constrainedMemory() || Number.POSITIVE_INFINITY) / 4);
/** Unanswered requests on one connection. Today's browsers and proxies do not pipeline, so they have one. */
const MOST_OPEN = 10;

interface Line {
    owner: string;
    /** Requests that are not completely answered. */
    open: number;
    /** Bytes that the connection had received when the first of them began. */
    received: number;
    /** Resolves when the latest of them is answered. */
    answered: Promise<unknown> | null;
}

interface Chat {
    until: number;
    frames: number;
}

/**
 * Limits the memory of connections: answers that their clients do not read, and unfinished uploads. There is no limit per address, as a
 * whole school may share one; only when all connections together exceed `MOST`, those of the address that holds most are closed.
 */
export class Connections {
    private readonly lines = new Map<Socket, Line>();
    private readonly chats = new Map<WebSocket, Chat>();

    constructor(http: Server, chat: WebSocketServer) {
        http.setTimeout(STALLED);
        http.on("connection", (socket: Socket) => {
            this.lines.set(socket, { owner: networkOf(socket.remoteAddress ?? ""), open: 0, received: 0, answered: null });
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

    /**
     * False if the connection has been closed. `address`: the visitor's, which behind a proxy only the request tells. Requests on one
     * connection begin one after the other, as Node.js keeps answers to later ones in memory and never reports them as closed.
     */
    async accept(response: ServerResponse, address: string): Promise<boolean> {
        const { socket } = response.req;
        const line = this.lines.get(socket);
        if (!line || socket.destroyed) return false;
        line.owner = networkOf(address);
        if (!line.open) line.received = socket.bytesRead;
        if (++line.open > MOST_OPEN) socket.destroy();
        const { answered } = line;
        line.answered = new Promise<void>(done =>
            response.once("close", () => {
                line.open--;
                done();
            }),
        );
        await answered;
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
        const sizes = [...this.lines].map(([socket, line]) => ({ socket, owner: line.owner, size: sizeOf(socket, line) }));
        let total = sizes.reduce((sum, { size }) => sum + size, 0);
        if (total <= MOST) return;
        const held = new Map<string, number>();
        for (const { owner, size } of sizes) held.set(owner, (held.get(owner) ?? 0) + size);
        for (const { socket, size } of sizes.sort((a, b) => held.get(b.owner)! - held.get(a.owner)! || b.size - a.size)) {
            if (total <= MOST) break;
            total -= size;
            socket.destroy();
        }
    }
}

const sizeOf = (socket: Socket, { open, received }: Line): number =>
    BASE + socket.writableLength + (open && open * REQUEST + socket.bytesRead - received);
