import type { ReadStream } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import sirv, { type RequestHandler } from "sirv";

/** Addresses that change with their file's content. */
const LASTING = /^\/assets\/|\?[\da-f]{6}$/;
/** A part of a file, as browsers ask for sound. */
const PART = /^bytes=(\d+)-(\d*)$/;

/** The client's files. Texts travel as the build has packed them; what the browser already has is not sent again. */
export class StaticFiles {
    private readonly folders: RequestHandler[];

    constructor(folders: string[]) {
        const setHeaders = (response: ServerResponse) => {
            const isLasting = LASTING.test(response.req.url ?? "");
            response.setHeader("Cache-Control", isLasting ? "public, max-age=31536000, immutable" : "no-cache");
        };
        // "dev" looks at the disk each time, as most of the music appears while the game runs
        this.folders = folders.map(folder => sirv(folder, { dev: true, etag: true, brotli: true, gzip: true, setHeaders }));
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
        const look = (folder: number): void => {
            if (folder < this.folders.length) this.folders[folder](request, response, () => look(folder + 1));
            else response.writeHead(404).end();
        };
        look((method === "GET" || method === "HEAD") && isOpen(path) ? 0 : this.folders.length);
    }
}

/** Whether the path can be read and leads to no hidden file. */
function isOpen(path: string): boolean {
    try {
        return !/[\\/]\.|\0/.test(decodeURIComponent(path));
    } catch {
        return false;
    }
}
