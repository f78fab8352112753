/** Milliseconds without a byte after which a connection is given up. */
const SILENCE = 12_000;

/** Fetches a file; a connection that has fallen silent fails like one that broke. */
export async function fetchWhole(url: string): Promise<Blob> {
    const line = new AbortController();
    let silence: ReturnType<typeof setTimeout> | undefined;
    const listen = (): void => {
        clearTimeout(silence);
        silence = setTimeout(() => line.abort(new Error("silent")), SILENCE);
    };
    try {
        listen();
        const reply = await fetch(url, { signal: line.signal });
        if (!reply.ok) throw new Error(String(reply.status));
        const parts: Uint8Array<ArrayBuffer>[] = [];
        const reader = reply.body!.getReader();
        for (let part = await reader.read(); !part.done; part = await reader.read()) {
            listen();
            parts.push(part.value);
        }
        return new Blob(parts, { type: reply.headers.get("Content-Type") ?? "" });
    } finally {
        clearTimeout(silence);
    }
}
