import { type Container, type Renderer, type Texture, type TextureSource, WebGLRenderer } from "pixi.js";
import { Picture } from "./Picture";
import { single } from "./single";

/** Megabytes of textures that stay on the GPU though they are not drawn any more; phones share that memory with everything else. */
const ROOM = 90;
/** Textures that were drawn within this many milliseconds belong to the current scene. */
const LATELY = 1000;
/** Number of pictures that are decoded at the same time. */
const TOGETHER = 3;

/** Milliseconds for which frames wait for pictures at most; a slow phone then shows them one by one. */
const LONGEST_WAIT = 600;

class Link {
    renderer: WebGLRenderer | null = null;
    /** When the wait for pictures began. */
    since = 0;
    /** Number of nodes whose pictures are being uploaded. */
    awaited = 0;
}

/** Manages the textures on the GPU; does nothing in tests. */
export class TextureMemory {
    static open(renderer: Renderer): void {
        single(Link).renderer = renderer instanceof WebGLRenderer ? renderer : null;
    }

    /** WebGL 1 draws a picture with mipmaps black, unless its sides are powers of two. */
    static canShrink(source: TextureSource): boolean {
        return source.isPowerOfTwo || (single(Link).renderer?.context.supports.nonPowOf2mipmaps ?? true);
    }

    /** Uploads pictures before they are first drawn, as decoding them within a frame is slow on weak phones. */
    static async take(sources: Iterable<TextureSource> | AsyncIterable<TextureSource>): Promise<void> {
        const { renderer } = single(Link);
        if (!renderer) return;
        const rest = queue(sources);
        const work = async (): Promise<void> => {
            for await (const source of rest) {
                if (!(source instanceof Picture) || source.isOn(renderer)) continue;
                // on failure, the frame that needs it decodes it
                await source.upload(renderer).catch(() => {});
                await new Promise(requestAnimationFrame);
            }
        };
        await Promise.all(Array.from({ length: TOGETHER }, work));
    }

    /** Holds the last frame on the screen until all pictures of the node are on the GPU, so that they appear together. */
    static async ready(node: Container): Promise<void> {
        const link = single(Link);
        if (!link.renderer) return;
        if (!link.awaited++) link.since = performance.now();
        try {
            // waits until the caller has filled the node
            await null;
            await TextureMemory.take(picturesIn(node));
        } finally {
            link.awaited--;
        }
    }

    static get isAwaited(): boolean {
        const { awaited, since } = single(Link);
        return awaited > 0 && performance.now() - since < LONGEST_WAIT;
    }

    /** Frees the least recently drawn textures beyond the limit; they are uploaded again when they are drawn. */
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

/** A generator, from which several workers can take entries. */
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
