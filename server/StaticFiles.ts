import { readFile, stat } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import { extname, join, normalize } from "node:path";
import { promisify } from "node:util";
import { gzip } from "node:zlib";

const TYPES: Record<string, string> = {
    ".html": "text/html; charset=utf-8",
    ".js": "text/javascript; charset=utf-8",
    ".css": "text/css; charset=utf-8",
    ".json": "application/json; charset=utf-8",
    ".txt": "text/plain; charset=utf-8",
    ".svg": "image/svg+xml",
    ".png": "image/png",
    ".jpg": "image/jpeg",
    ".webp": "image/webp",
    ".ico": "image/x-icon",
    ".mp3": "audio/mpeg",
    ".ogg": "audio/ogg",
    ".woff2": "font/woff2",
};
const PACKED = /^(text|application\/json|image\/svg)/;
/** Addresses that change with their file's content. */
const LASTING = /^\/assets\/|\?[\da-f]{6}$/;

/** The client's files. Texts travel packed, by the build (".br") or here; what the browser already has is not sent again. */
export class StaticFiles {
    private readonly packed = new Map<string, { tag: string; data: Buffer }>();

    constructor(private readonly folders: string[]) {}

    async serve(request: IncomingMessage, response: ServerResponse, path: string): Promise<void> {
        const found = ["GET", "HEAD"].includes(request.method ?? "") ? await this.find(path) : null;
        if (!found) return void response.writeHead(404).end();
        const { file, tag } = found;
        const type = TYPES[extname(file)] ?? "application/octet-stream";
        const cache = LASTING.test(request.url ?? "") ? "public, max-age=31536000, immutable" : "no-cache";
        const headers: Record<string, string> = {
            "Content-Type": type,
            ETag: tag,
            "Cache-Control": cache,
            "X-Content-Type-Options": "nosniff",
        };
        if (request.headers["if-none-match"] === tag) return void response.writeHead(304, headers).end();
        if (PACKED.test(type)) headers.Vary = "Accept-Encoding";
        const accepts = (way: string): boolean => PACKED.test(type) && String(request.headers["accept-encoding"]).includes(way);
        let data: Buffer | null = accepts("br") ? await readFile(`${file}.br`).catch(() => null) : null;
        if (data) headers["Content-Encoding"] = "br";
        else if (accepts("gzip")) {
            headers["Content-Encoding"] = "gzip";
            data = await this.pack(file, tag);
        }
        data ??= await readFile(file);
        response.writeHead(200, { ...headers, "Content-Length": data.length }).end(request.method === "HEAD" ? undefined : data);
    }

    private async find(path: string): Promise<{ file: string; tag: string } | null> {
        let name: string;
        try {
            name = normalize(decodeURIComponent(path));
        } catch {
            return null;
        }
        if (name.includes("\0") || name.split(/[\\/]/).some(part => part.startsWith("."))) return null;
        for (const folder of this.folders) {
            const file = join(folder, name.endsWith("/") ? `${name}index.html` : name);
            const info = await stat(file).catch(() => null);
            if (info?.isFile()) return { file, tag: `"${info.size.toString(36)}-${Math.floor(info.mtimeMs).toString(36)}"` };
        }
        return null;
    }

    private async pack(file: string, tag: string): Promise<Buffer> {
        const known = this.packed.get(file);
        if (known?.tag === tag) return known.data;
        const data = await promisify(gzip)(await readFile(file));
        this.packed.set(file, { tag, data });
        return data;
    }
}
