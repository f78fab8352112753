import { existsSync, type ReadStream, readFileSync } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import sirv, { type RequestHandler } from "sirv";
import type { ResourceList } from "../src/engine/ResourceList";

/** Addresses that browsers may cache for good, as they change with the content: code, and files with a hash as their query. */
const MARKED = /\?[\da-f]{6}$/;
const LASTING = new RegExp(`^/assets/|${MARKED.source}`);
/** A range request, as browsers send for sound; file streams throw an error for larger numbers. */
const PART = /^bytes=(\d{1,15})-(\d{0,15})$/;

interface Folder {
    serve: RequestHandler;
    /** The addresses of its files with their hashes. */
    marked: ReadonlySet<string>;
}

/**
 * Serves the client's files from the first folder that has them. A page that was open before an update requests files with
 * their former hashes, and gets them from the folder of its own build or not at all.
 */
export class StaticFiles {
    private readonly folders: Folder[];

    constructor(folders: string[]) {
        const setHeaders = (response: ServerResponse, path: string) => {
            // or browsers guess how the characters are written
            if (path.endsWith(".txt")) response.setHeader("Content-Type", "text/plain;charset=utf-8");
            const isLasting = LASTING.test(response.req.url ?? "");
            response.setHeader("Cache-Control", isLasting ? "public, max-age=31536000, immutable" : "no-cache");
        };
        // "dev": without a list of files made at the start, as most of the music appears while the game runs
        const options = { dev: true, etag: true, brotli: true, gzip: true, setHeaders };
        this.folders = folders.map(folder => ({ serve: sirv(folder, options), marked: markedIn(`${folder}/resource`) }));
    }

    serve(request: IncomingMessage, response: ServerResponse, path: string): void {
        // the client has gone, and nothing would close the file
        if (response.destroyed) return;
        const { method, headers } = request;
        const [, start, end] = PART.exec(headers.range ?? "") ?? [];
        if (!start || (end && Number(end) < Number(start))) delete headers.range;
        response.setHeader("X-Content-Type-Options", "nosniff");
        response.once("pipe", (file: ReadStream) => {
            // the library neither closes the file when the client disconnects nor handles errors of the file
            file.once("error", () => response.destroy());
            response.once("close", () => file.destroy());
            if (method !== "HEAD") return;
            file.destroy();
            response.end();
        });
        const { url = "" } = request;
        const isAllowed = (method === "GET" || method === "HEAD") && isOpen(path);
        const folders = isAllowed ? this.folders.filter(({ marked }) => !MARKED.test(url) || marked.has(url)) : [];
        const look = (): void => {
            const folder = folders.shift();
            if (folder) folder.serve(request, response, look);
            else response.writeHead(404).end();
        };
        look();
    }
}

/** The addresses in the resource list and in the list of files that the page loads first. */
function markedIn(folder: string): Set<string> {
    const read = <T>(file: string): T | null =>
        existsSync(`${folder}/${file}`) ? JSON.parse(readFileSync(`${folder}/${file}`, "utf8")) : null;
    const list = read<ResourceList>("default.res.json");
    const first = read<{ font: string; files: string[] }>("first.json");
    const files = Object.values(list?.files ?? {}).map(({ url, mark }) => `resource/${url}?${mark}`);
    return new Set([...files, ...(first ? [first.font, ...first.files] : [])].map(address => `/${address}`));
}

/** False for a malformed path and for hidden files. */
function isOpen(path: string): boolean {
    try {
        return !/[\\/]\.|\0/.test(decodeURIComponent(path));
    } catch {
        return false;
    }
}
