import { HOUR, MINUTE } from "../days";
import { refuse } from "../refuse";
import type { Store } from "../Store";
import { TEXTS } from "../texts";

/** Rate limits: how often within how many milliseconds. */
const PACES = {
    /** All requests of a player, and his large bodies, which are counted before they have arrived. */
    request: [600, MINUTE],
    upload: [300, MINUTE],
    /** Characters of save documents: enough for several saves per second of the largest that play can reach. */
    written: [8 << 20, MINUTE],
    /** The most expensive work: computing a lord's heroes, generating rivals, finding a rank. */
    raise: [120, MINUTE],
    arena: [20, MINUTE],
    submit: [60, MINUTE],
    /** Requests that add rows to the database. */
    order: [60, HOUR],
    apply: [60, HOUR],
    /** Wrong passwords or gift codes. */
    guess: [5, MINUTE],
    /** Per address. All pupils of a school may share one, and come for the same event. */
    login: [1500, MINUTE],
    register: [1000, HOUR],
    enter: [30, MINUTE],
    /** Password checks that come before those of other networks. */
    check: [1, 10 * MINUTE],
    /** Messages by chat channel: a little less than the client's cooldown. */
    line0: [1, 13_000],
    line1: [1, 4000],
    line2: [1, 13_000],
    /** Public messages of all players of a server together: more cannot be read, and each is sent to everybody. */
    crowd: [30, 10_000],
    /** Those among them from lords younger than a day: accounts cost nothing, and the others want to talk too. */
    newcomers: [15, 10_000],
} satisfies Record<string, [times: number, span: number]>;

export type Pace = keyof typeof PACES;

/** Large bodies that one player may upload at a time, as each takes memory. On a weak line, broken ones count until they time out. */
const MOST_UPLOADS = 10;
/** Counters in memory. Only an attack creates more; then the oldest are dropped. */
const MOST_COUNTS = 100_000;

/** Counts requests and uploads against the rate limits, per player or address. */
export class Paces {
    private readonly counts = new Map<string, { pace: Pace; count: number; since: number }>();
    private readonly uploads = new Map<string, number>();

    /** `undo`: registers what takes a count back if the request has to run again. */
    constructor(private readonly undo: Store["undo"] = () => {}) {}

    /** Refuses beyond the limit. Call it before the work, so that concurrent requests are counted too. */
    count(pace: Pace, who: string, now: number, amount = 1): void {
        if (!this.allows(pace, who, now, amount)) refuse(TEXTS.tooOften);
    }

    allows(pace: Pace, who: string, now: number, amount = 1): boolean {
        const key = `${pace} ${who}`;
        const known = this.counts.get(key);
        if (known && !isOver(known, now)) {
            if (known.count >= PACES[pace][0]) return false;
            this.add(known, amount);
            return true;
        }
        const fresh = { pace, count: 0, since: now };
        this.add(fresh, amount);
        this.counts.delete(key);
        this.counts.set(key, fresh);
        if (this.counts.size > MOST_COUNTS) this.counts.delete(this.counts.keys().next().value!);
        return true;
    }

    /** Takes one back. */
    forget(pace: Pace, who: string): void {
        const known = this.counts.get(`${pace} ${who}`);
        if (known) this.add(known, -1);
    }

    private add(one: { count: number }, amount: number): void {
        one.count += amount;
        this.undo(() => {
            one.count -= amount;
        });
    }

    /** Returns a callback for the end of the upload. */
    startUpload(who: string, now: number): () => void {
        const others = this.uploads.get(who) ?? 0;
        if (others >= MOST_UPLOADS) refuse(TEXTS.tooOften);
        this.count("upload", who, now);
        this.uploads.set(who, others + 1);
        return () => {
            const left = this.uploads.get(who)! - 1;
            if (left) this.uploads.set(who, left);
            else this.uploads.delete(who);
        };
    }

    sweep(now: number): void {
        for (const [key, one] of this.counts) if (isOver(one, now)) this.counts.delete(key);
    }
}

/** Also true when the clock was set back. */
const isOver = ({ pace, since }: { pace: Pace; since: number }, now: number): boolean => now < since || now - since >= PACES[pace][1];
