import { existsSync, type ReadStream, readFileSync } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import sirv, { type RequestHandler } from "sirv";
import type { ResourceList } from "../src/engine/ResourceList";

/** Addresses that change with their file's content: those of code, and those that end with a mark. */
const MARKED = /\?[\da-f]{6}$/;
const LASTING = new RegExp(`^/assets/|${MARKED.source}`);
/** A part of a file, as browsers ask for sound. */
const PART = /^bytes=(\d+)-(\d*)$/;

interface Folder {
    serve: RequestHandler;
    /** The marked addresses of its files. */
    marked: ReadonlySet<string>;
}

/**
 * The client's files, from the first folder that has them. Texts travel as the build has packed them; what the browser already has is not sent
 * again. A page that was open before an update asks for files by their former marks, and gets them from the folder of its own build or not at all.
 */
export class StaticFiles {
    private readonly folders: Folder[];

    constructor(folders: string[]) {
        const setHeaders = (response: ServerResponse) => {
            const isLasting = LASTING.test(response.req.url ?? "");
            response.setHeader("Cache-Control", isLasting ? "public, max-age=31536000, immutable" : "no-cache");
        };
        // "dev" looks at the disk each time, as most of the music appears while the game runs
        const options = { dev: true, etag: true, brotli: true, gzip: true, setHeaders };
        this.folders = folders.map(folder => ({ serve: sirv(folder, options), marked: markedIn(`${folder}/resource`) }));
    }

    serve(request: IncomingMessage, response: ServerResponse, path: string): void {
        const { method, headers } = request;
        const [, start, end] = PART.exec(headers.range ?? "") ?? [];
        if (!start || (end && Number(end) < Number(start))) delete headers.range;
        response.setHeader("X-Content-Type-Options", "nosniff");
        response.once("pipe", (file: ReadStream) => {
            // the library closes no file whose reader has gone, and one that cannot be opened would end the server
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

/** The addresses that the build has given its files: all on the resource list, and what the page begins with. */
function markedIn(folder: string): Set<string> {
    const read = <T>(file: string): T | null =>
        existsSync(`${folder}/${file}`) ? JSON.parse(readFileSync(`${folder}/${file}`, "utf8")) : null;
    const list = read<ResourceList>("default.res.json");
    const first = read<{ font: string; files: string[] }>("first.json");
    const files = Object.values(list?.files ?? {}).map(({ url, mark }) => `resource/${url}?${mark}`);
    return new Set([...files, ...(first ? [first.font, ...first.files] : [])].map(address => `/${address}`));
}

/** Whether the path can be read and leads to no hidden file. */
function isOpen(path: string): boolean {
    try {
        return !/[\\/]\.|\0/.test(decodeURIComponent(path));
    } catch {
        return false;
    }
}
