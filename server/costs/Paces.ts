import { HOUR, MINUTE } from "../days";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";

/** How much somebody may do within a span of time. */
const PACES = {
    /** All that a player sends, the saves among it, and large bodies before they have come. */
    request: [600, MINUTE],
    save: [300, MINUTE],
    upload: [300, MINUTE],
    /** Characters of documents that go to the disk: a lord who has all there is may save several times a second. */
    written: [30 << 20, MINUTE],
    /** What gives the server most work: raising a lord, making rivals, finding a place among all who are on a board. */
    raise: [120, MINUTE],
    arena: [20, MINUTE],
    submit: [60, MINUTE],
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

/** Large bodies of one sender that may be on their way: each takes memory until it has come. */
const MOST_UPLOADS = 4;
/** Counts that are kept at once; more of them come from an attack, and the oldest go. */
const MOST_COUNTS = 100_000;

/** What each visitor may cost in work, writes and bodies on their way: by whoever does it, not by the line that he uses. */
export class Paces {
    private readonly counts = new Map<string, { pace: Pace; count: number; since: number }>();
    private readonly uploads = new Map<string, number>();

    /** Counts the attempt before it is made, so that many at once gain nothing. */
    count(pace: Pace, who: string, now: number, amount = 1): void {
        if (!this.allows(pace, who, now, amount)) refuse(TEXTS.tooOften);
    }

    allows(pace: Pace, who: string, now: number, amount = 1): boolean {
        const key = `${pace} ${who}`;
        const known = this.counts.get(key);
        if (known && !isOver(known, now)) {
            if (known.count >= PACES[pace][0]) return false;
            known.count += amount;
            return true;
        }
        this.counts.delete(key);
        this.counts.set(key, { pace, count: amount, since: now });
        if (this.counts.size > MOST_COUNTS) this.counts.delete(this.counts.keys().next().value!);
        return true;
    }

    /** As if this one had not been done. */
    forget(pace: Pace, who: string): void {
        const known = this.counts.get(`${pace} ${who}`);
        if (known) known.count--;
    }

    /** Gives what is to be called when the body has come. */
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

/** A clock that was set back makes nobody wait. */
const isOver = ({ pace, since }: { pace: Pace; since: number }, now: number): boolean => now < since || now - since >= PACES[pace][1];
