import type { Answered, Asked, Route } from "../src/net/api/Api";
import type { Beside } from "../src/net/api/store";
import type { Pace } from "./costs/Paces";
import type { Rules } from "./Rules";
import type { Fields, Said } from "./read";
import type { Settings } from "./Settings";
import type { Store } from "./Store";
import type { World } from "./World";

export interface Session {
    hash: string;
    kind: "player" | "gm" | "";
    uid: number;
    sid: number;
    /** The staff account's name. */
    name: string;
}

/** The sender of a request, apart from the session. */
export interface Visitor {
    address: string;
    /** The login ticket in the browser's cookie, empty without one. */
    ticket: string;
    /** Stores a new login ticket in the browser's cookie. */
    cookie: (ticket: string) => void;
}

const NO_VISITOR: Visitor = { address: "", ticket: "", cookie: () => {} };

/** What the handler of a route works with. */
export class Context {
    readonly now: number;

    constructor(
        readonly world: World,
        readonly session: Session,
        readonly visitor: Visitor = NO_VISITOR,
    ) {
        this.now = world.now();
    }

    get uid(): number {
        return this.session.uid;
    }

    get sid(): number {
        return this.session.sid;
    }

    get store(): Store {
        return this.world.store;
    }

    get rules(): Rules {
        return this.world.rules;
    }

    get settings(): Settings {
        return this.world.settings;
    }

    /** Counts the request against one of the player's rate limits, and refuses it beyond. */
    pace(pace: Pace, amount = 1): void {
        this.world.paces.count(pace, this.who, this.now, amount);
    }

    /** The key of the player's rate limits. */
    get who(): string {
        return `${this.sid} ${this.uid}`;
    }
}

/** The handlers of all routes, typed by the same protocol as the client. */
export type Routes = {
    [R in Route]: (ctx: Context, content: Said<Asked<R>>, beside: Fields<Beside>) => Answered<R>;
};
/** Handlers with slow checks: these run outside the transaction, and the function that they return runs inside. */
export type SlowRoutes = { [R in Route]: (ctx: Context, content: Said<Asked<R>>) => Promise<() => Answered<R>> };
