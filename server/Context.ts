import type { Rules } from "./Rules";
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

/** Who asks, before and beside any session. */
export interface Visitor {
    address: string;
    /** The account that this browser has just logged into, 0 for none. */
    ticket: number;
    /** Gives the browser a new login ticket. */
    cookie: (ticket: string) => void;
}

/** All that a route's rule may use. */
export class Context {
    readonly now: number;

    constructor(
        readonly world: World,
        readonly session: Session,
        readonly visitor: Visitor,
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
}

export type Routes = Record<string, (ctx: Context, content: unknown) => unknown>;
/** Slow checks come first, outside the transaction; what they give is then done inside. */
export type SlowRoutes = Record<string, (ctx: Context, content: unknown) => Promise<() => unknown>>;
