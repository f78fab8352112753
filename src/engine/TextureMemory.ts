import { type Container, type Renderer, type Texture, type TextureSource, WebGLRenderer } from "pixi.js";
import { Picture } from "./Picture";
import { single } from "./single";

/** Megabytes of textures that stay on the GPU when they are not drawn any more; phones share that memory with everything else. */
const ROOM = 70;
/** Milliseconds: what was drawn as lately as this belongs to the scene. */
const LATELY = 1000;
/** Pictures that are decoded at a time, and uploaded between two frames. */
const TOGETHER = 3;

class Link {
    renderer: WebGLRenderer | null = null;
    /** Nodes whose pictures are on their way. */
    awaited = 0;
}

/** The textures on the GPU. Runs without a window have none. */
export class TextureMemory {
    static open(renderer: Renderer): void {
        single(Link).renderer = renderer instanceof WebGLRenderer ? renderer : null;
    }

    /** Uploads pictures before they are first drawn, as a frame that has to decode them itself takes weak phones long. */
    static async take(sources: Iterable<TextureSource> | AsyncIterable<TextureSource>): Promise<void> {
        const { renderer } = single(Link);
        if (!renderer) return;
        const rest = queue(sources);
        const work = async (): Promise<void> => {
            for await (const source of rest) {
                if (!(source instanceof Picture) || source.isOn(renderer)) continue;
                // otherwise the frame that needs it decodes it
                await source.upload(renderer).catch(() => {});
                await new Promise(requestAnimationFrame);
            }
        };
        await Promise.all(Array.from({ length: TOGETHER }, work));
    }

    /** Keeps the last frame on the screen until all pictures in the node are on the GPU: they appear together, and nothing stands still meanwhile. */
    static async ready(node: Container): Promise<void> {
        const link = single(Link);
        if (!link.renderer) return;
        link.awaited++;
        try {
            // a view that is shown now is filled in the same breath
            await null;
            await TextureMemory.take(picturesIn(node));
        } finally {
            link.awaited--;
        }
    }

    static get isAwaited(): boolean {
        return single(Link).awaited > 0;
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

/** Several may take from it at once. */
async function* queue<T>(list: Iterable<T> | AsyncIterable<T>): AsyncGenerator<T> {
    yield* list;
}

function picturesIn(node: Container, found = new Set<Picture>()): Set<Picture> {
    if (!node.visible) return found;
    const source = (node as { texture?: Texture }).texture?.source;
    if (source instanceof Picture) found.add(source);
    for (const child of node.children) picturesIn(child, found);
    return found;
}
