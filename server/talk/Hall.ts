import type { WebSocket } from "ws";
import type { ServerFrames } from "../../src/net/api/social";
import type { World } from "../World";

/** A player connected to the chat. */
export interface Talker {
    socket: WebSocket;
    uid: number;
    sid: number;
}

/** The players connected to the chat, to whom it sends messages. */
export class Hall {
    private readonly talkers = new Map<string, Talker>();

    constructor(readonly world: World) {}

    get size(): number {
        return this.talkers.size;
    }

    has(sid: number, uid: number): boolean {
        return this.talkers.has(`${sid} ${uid}`);
    }

    private find(sid: number, uid: number): Talker | null {
        return this.talkers.get(`${sid} ${uid}`) ?? null;
    }

    /** Closes an older socket of the same player. */
    enter(talker: Talker): void {
        this.find(talker.sid, talker.uid)?.socket.close();
        this.talkers.set(`${talker.sid} ${talker.uid}`, talker);
        this.tellFriends(talker, 1);
    }

    leave(talker: Talker): void {
        if (this.find(talker.sid, talker.uid) !== talker) return;
        this.talkers.delete(`${talker.sid} ${talker.uid}`);
        this.tellFriends(talker, 0);
    }

    /** Sends to the given players, or to all of a server. */
    send<R extends keyof ServerFrames>(sid: number, uids: number[] | null, route: R, content: ServerFrames[R]): void {
        const frame = encodeFrame(route, content);
        if (uids) for (const uid of new Set(uids)) this.find(sid, uid)?.socket.send(frame);
        else for (const talker of this.talkers.values()) if (talker.sid === sid) talker.socket.send(frame);
    }

    /** Disconnects a player whose session has ended. */
    expel(uid: number, message: string): void {
        for (const talker of [...this.talkers.values()])
            if (talker.uid === uid) {
                talker.socket.send(encodeFrame("socket.error100", message));
                this.leave(talker);
                talker.socket.close();
            }
    }

    private tellFriends({ sid, uid }: Talker, status: number): void {
        if (!this.world.store.isOpen) return;
        const friends = this.world.store.all<{ b: number }>("SELECT b FROM friend WHERE sid = ? AND a = ?", sid, uid);
        if (friends.length)
            this.send(
                sid,
                friends.map(friend => friend.b),
                "broadcast.chatstatus",
                { uid, status },
            );
    }
}

/** Both directions use the same format. */
export const encodeFrame = <R extends keyof ServerFrames>(route: R, content: ServerFrames[R]): string =>
    encodeURIComponent(JSON.stringify({ token: "", route, content }));
