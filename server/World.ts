import { Context, type Session, type Visitor } from "./Context";
import { MINUTE } from "./days";
import { Guesses } from "./Guesses";
import { Hall } from "./Hall";
import type { Rules } from "./Rules";
import { asRecord } from "./read";
import { Refusal, refuse } from "./refuse";
import { OPEN, PLAYER, SLOW, STAFF } from "./routes";
import type { Settings } from "./Settings";
import { Store } from "./Store";
import { findSession } from "./sessions";
import { settleSeasons, sweep } from "./settlement";
import { supervise } from "./staff";
import { TEXTS } from "./texts";

export interface Reply {
    code: number;
    content: unknown;
    timestamp: number;
}

const NOBODY: Session = { hash: "", kind: "", uid: 0, sid: 0, name: "" };

/** One game: its database, its clock and everybody in it. */
export class World {
    readonly store: Store;
    readonly hall = new Hall(this);
    readonly guesses = new Guesses();
    /** One-time logins that a channel's check has given out. */
    readonly passes = new Map<string, { name: string; until: number }>();
    private shift = 0;
    private minute = 0;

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

    /** Answers any request, also a senseless one; only a failing disk or a fault of ours throws. */
    async answer(route: string, envelope: unknown, visitor: Visitor): Promise<Reply> {
        const reply: Reply = { code: 0, content: null, timestamp: 0 };
        try {
            reply.content = (await this.work(route, envelope, visitor)) ?? null;
        } catch (error) {
            if (!(error instanceof Refusal)) throw error;
            reply.code = error.code;
            reply.content = error.message;
        }
        reply.timestamp = this.now();
        return reply;
    }

    /** What happens by itself: settled seasons, expired rows, a clock moved by the operator. */
    tick(): void {
        const minute = Math.floor(this.now() / MINUTE);
        if (minute === this.minute) return;
        this.minute = minute;
        this.readShift();
        settleSeasons(this);
        sweep(this);
    }

    close(): void {
        this.store.close();
    }

    private async work(route: string, envelope: unknown, visitor: Visitor): Promise<unknown> {
        if (this.settings.maintenance && !route.startsWith("gm_") && route !== "getstamp") refuse(this.settings.maintenance, 102);
        const slow = own(SLOW, route);
        if (slow) {
            const rest = await slow(new Context(this, NOBODY, visitor), envelope);
            return this.store.write(rest);
        }
        const open = own(OPEN, route);
        return this.store.write(() => {
            this.tick();
            if (open) return open(new Context(this, NOBODY, visitor), envelope);
            const { token, content } = asRecord(envelope);
            const session = findSession(this, token) ?? refuse(TEXTS.session, 100);
            const staff = own(STAFF, route);
            if (staff) return supervise(new Context(this, session, visitor), route, content, staff);
            if (session.kind !== "player") refuse(TEXTS.staff);
            return (own(PLAYER, route) ?? refuse(TEXTS.request))(new Context(this, session, visitor), content);
        });
    }

    private readShift(): void {
        this.shift = Number(this.store.get<{ value: string }>("SELECT value FROM setting WHERE key = 'shift'")?.value ?? 0);
    }
}

const own = <T>(routes: Record<string, T>, name: string): T | null => (Object.hasOwn(routes, name) ? routes[name] : null);
