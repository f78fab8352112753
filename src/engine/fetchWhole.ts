import { Missing } from "./persist";
import { Time } from "./Time";

declare global {
    /** Files that the page has requested before the game's code was loaded, by URL with their content hash. Null once used. */
    var begun: Record<string, Promise<Blob | null> | null> | undefined;
}

/** Milliseconds until a server that does not respond is given up, and the lowest speed of a download in bytes per millisecond. */
const SILENCE = 12_000;
const SLOWEST = 8;

/** URL of a file's current version. The page knows the content hash of the first files, so that they can come from the cache. */
export function freshAddress(path: string): string {
    const known = Object.keys(globalThis.begun ?? {}).find(address => address.startsWith(`${path}?`));
    return known ?? `${path}?v=${Time.now()}`;
}

/** Returns a blob, so that the bytes stay outside the main thread's memory until they are needed; even texts are read faster this way. */
export async function fetchWhole(url: string): Promise<Blob> {
    const early = globalThis.begun?.[url];
    if (early) {
        globalThis.begun![url] = null;
        const file = await early;
        if (file) return file;
    }
    const controller = new AbortController();
    const endAfter = (ms: number) => setTimeout(() => controller.abort(new Error("silent")), ms);
    let limit = endAfter(SILENCE);
    try {
        const reply = await fetch(url, { signal: controller.signal });
        if (reply.status === 404) throw new Missing(`${url}: 404`);
        if (!reply.ok) throw new Error(String(reply.status));
        clearTimeout(limit);
        limit = endAfter(SILENCE + Number(reply.headers.get("Content-Length")) / SLOWEST);
        return await reply.blob();
    } finally {
        clearTimeout(limit);
    }
}

export async function fetchJson<T>(url: string): Promise<T> {
    try {
        return JSON.parse(await (await fetchWhole(url)).text());
    } catch (error) {
        throw new Error(`${url}: ${error instanceof Error ? error.message : error}`);
    }
}
