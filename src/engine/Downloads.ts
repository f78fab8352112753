import { fetchWhole } from "./fetchWhole";
import { Missing } from "./persist";

/** How many files are loaded at a time. */
const MOST = 3;

interface Entry {
    /** Priority: the highest comes first. */
    rank: number;
    /** Starts the download; null once it runs. */
    begin: (() => void) | null;
    file: Promise<Blob>;
}

/** A queue of downloads, each file once. Asking again for one that still waits raises its priority. */
export class Downloads {
    private readonly queue = new Map<string, Entry>();
    private running = 0;

    get(url: string, rank: number): Promise<Blob> {
        this.hasten(url, rank);
        return this.queue.get(url)?.file ?? this.add(url, rank);
    }

    hasten(url: string, rank: number): void {
        const entry = this.queue.get(url);
        if (entry) entry.rank = Math.max(entry.rank, rank);
    }

    private add(url: string, rank: number): Promise<Blob> {
        let begin!: () => void;
        const turn = new Promise<void>(go => (begin = go));
        const file = turn.then(() => fetchTwice(url)).finally(() => this.end(url));
        this.queue.set(url, { rank, begin, file });
        this.next();
        return file;
    }

    private next(): void {
        const waiting = [...this.queue.values()].filter(({ begin }) => begin);
        if (this.running >= MOST || !waiting.length) return;
        const first = waiting.reduce((best, entry) => (entry.rank > best.rank ? entry : best));
        this.running++;
        first.begin!();
        first.begin = null;
    }

    private end(url: string): void {
        this.queue.delete(url);
        this.running--;
        this.next();
    }
}

/** Retries once after a broken connection or a timeout. */
async function fetchTwice(url: string): Promise<Blob> {
    try {
        return await fetchWhole(url).catch(error => (error instanceof Missing ? Promise.reject(error) : fetchWhole(url)));
    } catch (error) {
        if (error instanceof Missing) throw error;
        throw new Error(`${url}: ${error instanceof Error ? error.message : error}`);
    }
}
