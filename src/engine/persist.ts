import { single } from "./single";
import { later } from "./Tween";

/** Milliseconds until the second try; each pause is twice as long as the one before, up to the longest. */
const PAUSE = 1000;
const LONGEST = 16_000;

/** It does not exist, so it is not asked for again. */
export class Missing extends Error {}

/** The next tries of all that did not come yet. */
class Retries extends Set<() => void> {}

function tryNow(): void {
    for (const go of [...single(Retries)]) go();
}
globalThis.addEventListener?.("online", tryNow);

/**
 * Asks again and again until it comes, without a busy loop on a broken connection: after growing pauses, or as soon as the browser or
 * another success says that the connection is back. Null when nobody wants it any more; fails only when it is missing.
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
