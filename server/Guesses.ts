import { MINUTE } from "./days";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";

const FREE = 5;

/** After five failures in a row, whoever guesses passwords or codes must wait a minute. */
export class Guesses {
    private readonly tries = new Map<string, { count: number; until: number }>();

    /** Counts the attempt before it is made, so that many at once gain nothing. */
    begin(key: string, now: number): void {
        const known = this.tries.get(key);
        const one = known && known.until > now ? known : { count: 0, until: 0 };
        if (one.count >= FREE) refuse(TEXTS.tooOften);
        this.tries.set(key, { count: one.count + 1, until: now + MINUTE });
        if (this.tries.size > 10_000) for (const [old, { until }] of this.tries) if (until <= now) this.tries.delete(old);
    }

    succeed(key: string): void {
        this.tries.delete(key);
    }
}
