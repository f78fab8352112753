import { HOUR, MINUTE } from "./days";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";

/** How often something may be done within a span of time. */
const PACES = {
    /** All that a player sends, the saves among it, and large bodies before they have come. */
    request: [600, MINUTE],
    save: [300, MINUTE],
    upload: [300, MINUTE],
    /** What gives the server most work: it raises lords. */
    arena: [60, MINUTE],
    /** Opponents who count for a ladder's score: nobody beats them faster. */
    rivals: [1, MINUTE],
    opponent: [1, 10_000],
    /** What leaves something with others or in the books. */
    order: [60, HOUR],
    apply: [60, HOUR],
    /** Wrong passwords or codes, one after the other. */
    guess: [5, MINUTE],
    /** From one address; whole schools share one. */
    login: [120, MINUTE],
    register: [300, HOUR],
    enter: [30, MINUTE],
    /** Lines of the chat's channels: a little less than the client's own pause. */
    line0: [1, 13_000],
    line1: [1, 4000],
    line2: [1, 13_000],
} satisfies Record<string, [times: number, span: number]>;

export type Pace = keyof typeof PACES;

/** The one place that says "too often", by whoever does it and not by the line that he uses. */
export class Paces {
    private readonly counts = new Map<string, { pace: Pace; count: number; since: number }>();

    /** Counts the attempt before it is made, so that many at once gain nothing. */
    count(pace: Pace, who: string, now: number): void {
        if (!this.allows(pace, who, now)) refuse(TEXTS.tooOften);
    }

    allows(pace: Pace, who: string, now: number): boolean {
        const key = `${pace} ${who}`;
        const known = this.counts.get(key);
        if (!known || isOver(known, now)) this.counts.set(key, { pace, count: 1, since: now });
        else if (known.count >= PACES[pace][0]) return false;
        else known.count++;
        return true;
    }

    /** As if it had not been done. */
    forget(pace: Pace, who: string): void {
        this.counts.delete(`${pace} ${who}`);
    }

    sweep(now: number): void {
        for (const [key, one] of this.counts) if (isOver(one, now)) this.counts.delete(key);
    }
}

/** A clock that was set back makes nobody wait. */
const isOver = ({ pace, since }: { pace: Pace; since: number }, now: number): boolean => now < since || now - since >= PACES[pace][1];
