import { single } from "./single";
import { later } from "./Tween";

/** Milliseconds until the first retry; each pause is twice as long as the one before, up to the longest. */
const PAUSE = 1000;
const LONGEST = 16_000;

/** The resource does not exist, so there is no retry. */
export class Missing extends Error {}

/** Callbacks that start each pending retry at once. */
class Retries extends Set<() => void> {}

function tryNow(): void {
    for (const go of [...single(Retries)]) go();
}
globalThis.addEventListener?.("online", tryNow);

/**
 * Retries with exponential backoff, and at once when the browser is online again or another request succeeds. Resolves to null when
 * `wanted` returns false; rejects only when the resource does not exist.
 */
export async function persist<T>(fetch: () => Promise<T>, wanted = (): boolean => true): Promise<T | null> {
    for (let pause = PAUSE; wanted(); pause = Math.min(2 * pause, LONGEST)) {
        try {
            const brought = await fetch();
            if (pause > PAUSE) tryNow();
            return brought;
        } catch (error) {
            if (error instanceof Missing) throw error;
        }
        await new Promise<void>(go => {
            const retries = single(Retries);
            const next = (): void => {
                timer.stop();
                retries.delete(next);
                go();
            };
            const timer = later(pause, next);
            retries.add(next);
        });
    }
    return null;
}
