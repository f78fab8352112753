import type { Answered, Asked, Reply, ReplyTo, Route } from "./api/Api";
import { HttpProxy } from "./HttpProxy";
import { Session } from "./Session";

/**
 * Why a request ended without an accepted reply: refused by the server, no response, replaced by a later request, or the session is over
 * and the player returns to the title.
 */
export type Dropped = "refused" | "lost" | "replaced" | "home";

/** A request of any kind, as its senders see it. */
export interface AnyReq {
    readonly route: string;
    readonly open_update_stamp: boolean;
    /** The page sends it by itself too: it waits for a running request, which may be the player's, instead of replacing it. */
    readonly waits: boolean;
    readonly sendData: string;
    decodeData(reply: Reply): void | Promise<void>;
    updateStamp(stamp: number): void;
    makeUp(): boolean;
    drop(why: Dropped): void;
}

/** A request to the game server; `Result` is what the callback gets. */
export class BaseReq<R extends Route, Result extends unknown[] = [content: Answered<R>]> implements AnyReq {
    readonly waits: boolean = false;
    /** What is sent; a request without payload sends the empty text. */
    source_data: Asked<R> | "" = "";
    private callback: ((...result: Result) => void) | null = null;
    private dropped: ((why: Dropped) => void) | null = null;
    private owner: unknown = null;

    /** With the stamp flag, accepted replies set the game clock. */
    constructor(
        public route: R,
        readonly open_update_stamp = false,
    ) {}

    /** `dropped` runs instead of the callback when there is no accepted reply. */
    initCallback(
        callback: ((...result: Result) => void) | null,
        owner: unknown = null,
        dropped: ((why: Dropped) => void) | null = null,
    ): void {
        this.callback = callback;
        this.owner = owner;
        this.dropped = dropped;
    }

    /** Turns an accepted reply into the callback's values. */
    decodeData(reply: ReplyTo<R>): void | Promise<void> {
        this.finish(...([reply.content] as unknown[] as Result));
    }

    get sendData(): string {
        return JSON.stringify(this.source_data);
    }

    updateStamp(stamp: number): void {
        Session.stamp(stamp);
    }

    /** True when the request recovers from a refusal itself: then the player sees no message. */
    makeUp(): boolean {
        return false;
    }

    drop(why: Dropped): void {
        this.dropped?.call(this.owner, why);
    }

    destroy(): void {}

    protected finish(...result: Result): void {
        this.callback?.call(this.owner, ...result);
    }

    /** `delay` and `text` of the waiting indicator. */
    protected post(payload: Asked<R>, retry = false, delay?: number, text?: string): void {
        this.source_data = payload;
        HttpProxy.instance.send(this, retry, delay, text);
    }
}
