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

/** Who asks, before and beside any session. */
export interface Visitor {
    address: string;
    /** The account that this browser has just logged into, 0 for none. */
    ticket: number;
    /** Gives the browser a new login ticket. */
    cookie: (ticket: string) => void;
}

const NO_VISITOR: Visitor = { address: "", ticket: 0, cookie: () => {} };

/** All that a route's rule may use. */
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

    /** Refuses a player who does this too often, on whatever lines he comes. */
    pace(pace: Pace, amount = 1): void {
        this.world.paces.count(pace, this.who, this.now, amount);
    }

    /** Under which name his paces are counted. */
    get who(): string {
        return `${this.sid} ${this.uid}`;
    }
}

/** The rules of all routes; a route that has another name or another reply than the client knows does not compile. */
export type Routes = {
    [R in Route]: (ctx: Context, content: Said<Asked<R>>, beside: Fields<Beside>) => Answered<R>;
};
/** Slow checks come first, outside the transaction; what they give is then done inside. */
export type SlowRoutes = { [R in Route]: (ctx: Context, content: Said<Asked<R>>) => Promise<() => Answered<R>> };
