import { single } from "../../engine/single";
import { AssetLoader } from "./AssetLoader";

/** Milliseconds between two looks whether the player still waits for something. */
const LOOK = 300;

class Wishes {
    last: Promise<unknown> = Promise.resolve();
}

/** Fetches what the player will probably want next, one thing after the other, and gives way to what he waits for. Nobody hears when it fails. */
export function prefetch(fetch: () => Promise<unknown>): void {
    // without a display nobody waits, and what a test leaves loading would fall into the next one
    if (typeof requestAnimationFrame === "undefined") return;
    const wishes = single(Wishes);
    wishes.last = wishes.last
        .then(async () => {
            while (AssetLoader.isAwaited) await new Promise(go => setTimeout(go, LOOK));
            await fetch();
        })
        .catch(() => {});
}
