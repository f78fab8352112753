import type { AccountApi } from "./account";
import type { ArenaApi } from "./arena";
import type { GoodsApi } from "./goods";
import type { SocialApi } from "./social";
import type { StaffApi } from "./staff";
import type { StoreApi } from "./store";
import type { MemberApi, UnionApi } from "./union";

/** What client and server say to each other: for each route what is asked, and the content of an accepted reply. Both sides read it. */
export interface Api extends AccountApi, StoreApi, GoodsApi, ArenaApi, SocialApi, UnionApi, MemberApi, StaffApi {}

export type Route = keyof Api;
export type Asked<R extends Route> = Api[R][0];
export type Answered<R extends Route> = Api[R][1];

/** No payload, or a reply that nobody reads. */
// biome-ignore lint/suspicious/noConfusingVoidType: a rule of the server may end without a word
export type Nothing = "" | null | void;

export interface Reply {
    /** A `ReplyCode` refuses. */
    code: number;
    content: unknown;
    /** The server's time in milliseconds. */
    timestamp: number;
}

/** An accepted reply; whoever decodes one names the route, not the type, and so cannot read a field that the server never sends. */
export interface ReplyTo<R extends Route> extends Reply {
    content: Answered<R>;
}
