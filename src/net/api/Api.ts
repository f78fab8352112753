import type { AccountApi } from "./account";
import type { ArenaApi } from "./arena";
import type { GoodsApi } from "./goods";
import type { SocialApi } from "./social";
import type { StaffApi } from "./staff";
import type { Meanwhile, StoreApi } from "./store";
import type { MemberApi, UnionApi } from "./union";

/** The protocol between client and server: for each route the payload of the request and the content of an accepted reply. */
export interface Api extends AccountApi, StoreApi, GoodsApi, ArenaApi, SocialApi, UnionApi, MemberApi, StaffApi {}

export type Route = keyof Api;
export type Asked<R extends Route> = Api[R][0];
export type Answered<R extends Route> = Api[R][1];

/** No payload, or a reply that nobody reads. */
// biome-ignore lint/suspicious/noConfusingVoidType: handlers on the server may return nothing
export type Nothing = "" | null | void;

export interface Reply {
    /** Accepted, unless it is a `ReplyCode`. */
    code: number;
    content: unknown;
    /** The server's time in milliseconds. */
    timestamp: number;
    /** Minutes by which the server's calendar is ahead of UTC; older servers do not tell. */
    zone?: number;
    /** Absent when the page knows all, and for requests that do not say what it knows. */
    meanwhile?: Meanwhile;
}

/** An accepted reply; whoever decodes one names the route, not the type, and so cannot read a field that the server never sends. */
export interface ReplyTo<R extends Route> extends Reply {
    content: Answered<R>;
}
