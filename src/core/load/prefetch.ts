import { single } from "../../engine/single";
import { AssetLoader } from "./AssetLoader";

/** Milliseconds between two checks whether the player is still waiting for a loader. */
const CHECK_INTERVAL = 300;

class Queue {
    last: Promise<unknown> = Promise.resolve();
}

/** Preloads what the player will probably need next, one after the other, after everything he is waiting for. Errors are ignored. */
export function prefetch(fetch: () => Promise<unknown>): void {
    // not in headless tests, where unfinished loads would leak into the next test
    if (typeof requestAnimationFrame === "undefined") return;
    const queue = single(Queue);
    queue.last = queue.last
        .then(async () => {
            while (AssetLoader.isAwaited) await new Promise(go => setTimeout(go, CHECK_INTERVAL));
            await fetch();
        })
        .catch(() => {});
}
