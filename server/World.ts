/*
 * Runs one game: it finds the handler of a route, checks who is asking and turns the result or
 * refusal into a reply. `answer` wraps `work`, which tries slow routes, then open ones, then those
 * of staff and players, who need a session. Handlers run inside `Store.write`, so the changes of a
 * request are stored together or not at all, and the reply waits until they are durable. That work
 * can run more than once if another process is writing.
 */
import type { Reply } from "../src/net/api/Api";
import { ReplyCode } from "../src/net/api/ReplyCode";
import type { Beside, Known } from "../src/net/api/store";
import { findSession, whyEnded } from "./accounts/sessions";
import { Context, type Session, type Visitor } from "./Context";
import { Paces } from "./costs/Paces";
import { zoneOf } from "./days";
import type { Rules } from "./Rules";
import { asRecord, type Fields, type Said } from "./read";
import { Refusal, refuse } from "./refuse";
import { OPEN, PLAYER, SLOW, STAFF } from "./routes";
import type { Settings } from "./Settings";
import { Store } from "./Store";
import { meanwhileOf } from "./saves/meanwhile";
import { supervise } from "./staff/staff";
import { Hall } from "./talk/Hall";
import { TEXTS } from "./texts";
import { Upkeep } from "./upkeep/Upkeep";
import type { StartUpload } from "./wire";

/**
 * Stands for the sender on slow and open routes, where no session has been looked up.
 */
const NOBODY: Session = { hash: "", kind: "", uid: 0, sid: 0, name: "" };

/** The handler of any route; it checks its payload itself. */
type Rule = (ctx: Context, content: Said<never>, beside: Fields<Beside>) => unknown;
type SlowRule = (ctx: Context, content: Said<never>) => Promise<() => unknown>;
type Envelope = { token: string; content: never } & Beside;

/** One game: its database, its clock and all that it keeps in memory. */
export class World {
    readonly store: Store;
    readonly hall = new Hall(this);
    /**
     * Field initialisers run before the constructor sets `store`, so it is looked up only when a
     * step is registered. For the same reason `Hall` and `Upkeep` must not use the store while
     * they are constructed. The steps take back changes in memory, which a database rollback does
     * not reach.
     */
    readonly paces = new Paces(step => this.store.undo(step));
    readonly upkeep = new Upkeep(this);
    /** One-time passwords issued after a channel has confirmed a login. */
    readonly passes = new Map<string, { name: string; until: number }>();
    /**
     * Milliseconds added to the clock of the settings; negative values move it back.
     */
    private shift = 0;

    constructor(
        file: string,
        readonly settings: Settings,
        readonly rules: Rules,
    ) {
        this.store = new Store(file);
        this.readShift();
    }

    now(): number {
        return Math.floor(this.settings.now() + this.shift);
    }

    /** Reads by how much the operator has moved the clock (`npm run command time`). */
    readShift(): void {
        // The value is stored as text; without a row the shift is 0.
        this.shift = Number(this.store.get<{ value: string }>("SELECT value FROM setting WHERE key = 'shift'")?.value ?? 0);
    }

    /** Answers any request, also an invalid one; throws only for internal errors. */
    async answer(route: string, envelope: unknown, visitor: Visitor): Promise<Reply> {
        const reply: Reply = { code: 0, content: null, timestamp: 0 };
        try {
            // A handler without a result gives null. `work` also receives the reply, to add
            // `meanwhile` to it.
            reply.content = (await this.work(route, envelope as Said<never>, visitor, reply)) ?? null;
        } catch (error) {
            if (!(error instanceof Refusal)) throw error;
            // By now the store has rolled back what a refused handler wrote. Changes in memory,
            // such as counted attempts, remain.
            reply.code = error.code;
            reply.content = error.message;
        }
        // Taken after the work, which may have waited for the disk or another process.
        reply.timestamp = this.now();
        reply.zone = zoneOf(reply.timestamp);
        return reply;
    }

    /** Large bodies are accepted from logged-in players only. */
    readonly startUpload: StartUpload = token => {
        // An invalid token is refused here. The key below has the same form as `Context.who`.
        const { sid, uid } = this.enter(token);
        return this.paces.startUpload(`${sid} ${uid}`, this.now());
    };

    close(): void {
        this.store.close();
    }

    private enter(token: unknown): Session {
        return findSession(this, token) ?? refuse(whyEnded(this, token), ReplyCode.OVER);
    }

    private async work(route: string, envelope: Said<never>, visitor: Visitor, reply: Reply): Promise<unknown> {
        // During maintenance, staff routes and "getstamp" still answer.
        if (this.settings.maintenance && !route.startsWith("gm_") && route !== "getstamp")
            refuse(this.settings.maintenance, ReplyCode.CLOSED);
        const slow = own<SlowRule>(SLOW, route);
        if (slow) {
            // The checks are awaited before the transaction, which cannot wait for promises. Other
            // requests may change the database before `rest` runs.
            const rest = await slow(new Context(this, NOBODY, visitor), envelope);
            return this.store.write<unknown>(rest);
        }
        const open = own<Rule>(OPEN, route);
        return this.store.write(() => {
            if (open) return open(new Context(this, NOBODY, visitor), envelope, {});
            const { token, content, ...beside } = asRecord<Envelope>(envelope);
            const session = this.enter(token);
            const ctx = new Context(this, session, visitor);
            // Counted before the route is looked up, so unknown routes use up the limit as well.
            ctx.pace("request");
            const staff = own<Rule>(STAFF, route);
            if (staff) {
                // Has to come before the handler, so that a refusal here keeps it from running.
                supervise(ctx, route, content);
                return staff(ctx, content as Said<never>, beside);
            }
            if (session.kind !== "player") refuse(TEXTS.staff);
            const answer = (own<Rule>(PLAYER, route) ?? refuse(TEXTS.request))(ctx, content as Said<never>, beside);
            // Comes after the handler and in the same transaction, so it sees what the handler has
            // just changed.
            if (beside.known !== undefined) reply.meanwhile = meanwhileOf(ctx, beside.known as Said<Known>);
            return answer;
        });
    }
}

/**
 * Ignores inherited properties; otherwise a route named "constructor" would find a function that
 * is no handler.
 */
const own = <Rule>(routes: Record<string, Rule>, name: string): Rule | null => (Object.hasOwn(routes, name) ? routes[name] : null);
