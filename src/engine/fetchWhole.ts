import { Missing } from "./persist";
import { Time } from "./Time";

declare global {
    /** What the page began to fetch before the game's code was there: the files in their present state. Null once taken. */
    var begun: Record<string, Promise<Blob | null> | null> | undefined;
}

/** Milliseconds until a server that says nothing is given up, and the bytes a millisecond that a connection brings at least. */
const SILENCE = 12_000;
const SLOWEST = 8;

/** Where to get a file as it is now. The page names the state of those that it begins with, so that they may come from a cache. */
export function freshAddress(path: string): string {
    const known = Object.keys(globalThis.begun ?? {}).find(address => address.startsWith(`${path}?`));
    return known ?? `${path}?v=${Time.now()}`;
}

/** As a blob, the bytes stay out of the game's own thread until somebody wants them: even texts are read faster from there. */
export async function fetchWhole(url: string): Promise<Blob> {
    const early = globalThis.begun?.[url];
    if (early) {
        globalThis.begun![url] = null;
        const file = await early;
        if (file) return file;
    }
    const line = new AbortController();
    const endAfter = (ms: number) => setTimeout(() => line.abort(new Error("silent")), ms);
    let limit = endAfter(SILENCE);
    try {
        const reply = await fetch(url, { signal: line.signal });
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
