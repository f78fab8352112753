import { type Renderer, type TextureSource, WebGLRenderer } from "pixi.js";
import { single } from "./single";

/** Megabytes of pictures that stay on the chip when they are not drawn any more; phones share that memory with everything else. */
const ROOM = 70;
/** Milliseconds: what was drawn as lately as this belongs to the scene. */
const LATELY = 1000;
/** Milliseconds in which pictures may be sent at once. */
const SHARE = 8;
/** Milliseconds that a picture waits for a quiet moment. */
const PATIENCE = 100;

/** Not every browser can tell; on a page that is always busy it comes after a while all the same. */
function quiet(): Promise<unknown> {
    return new Promise(go =>
        "requestIdleCallback" in window ? requestIdleCallback(go, { timeout: PATIENCE }) : requestAnimationFrame(go),
    );
}

class Link {
    renderer: WebGLRenderer | null = null;
}

/** The memory of the graphics chip. Runs without a window have none. */
export class Chip {
    static open(renderer: Renderer): void {
        single(Link).renderer = renderer instanceof WebGLRenderer ? renderer : null;
    }

    /** Sends pictures before they are first drawn, as that takes weak phones long; a few at a time, when the page has nothing better to do. */
    static async take(sources: AsyncIterable<TextureSource>): Promise<void> {
        const { renderer } = single(Link);
        if (!renderer) return;
        let until = performance.now() + SHARE;
        for await (const source of sources) {
            if (source.destroyed || renderer.texture.managedTextures.includes(source)) continue;
            renderer.texture.initSource(source);
            if (performance.now() < until) continue;
            await quiet();
            until = performance.now() + SHARE;
        }
    }

    /** Frees what was not drawn for the longest time, where there is more than enough; it comes back by itself when it is drawn again. */
    static tidy(): void {
        const { renderer } = single(Link);
        if (!renderer) return;
        const kept = renderer.texture.managedTextures.filter(source => source?.autoGarbageCollect);
        kept.sort((one, other) => other._gcLastUsed - one._gcLastUsed);
        let room = ROOM * (1 << 20);
        for (const source of kept) {
            room -= 4 * source.pixelWidth * source.pixelHeight;
            if (room < 0 && performance.now() - source._gcLastUsed > LATELY) source.unload();
        }
    }
}
