import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { brotliCompressSync } from "node:zlib";
import { afterAll, beforeAll, expect, test } from "vitest";
import { Server } from "../../server/Server";

const folder = mkdtempSync(join(tmpdir(), "files-"));
let server: Server;
let address: string;

beforeAll(async () => {
    mkdirSync(join(folder, "resource"));
    for (const name of ["packed", "plain"]) writeFileSync(join(folder, `resource/${name}.json`), '{"a":1}');
    writeFileSync(join(folder, "resource/packed.json.br"), brotliCompressSync('{"a":1}'));
    server = new Server(":memory:", [folder]);
    address = await server.listen();
});
afterAll(() => {
    server.close();
    rmSync(folder, { recursive: true });
});

test.each([
    { path: "packed.json", accept: "gzip, br", way: "br", cache: "no-cache" },
    { path: "packed.json?0a1b2c", accept: "gzip", way: "gzip", cache: "public, max-age=31536000, immutable" },
    { path: "plain.json?v=1798778034851", accept: "br, gzip", way: "gzip", cache: "no-cache" },
    { path: "packed.json", accept: "identity", way: null, cache: "no-cache" },
])("$path for $accept travels as $way", async ({ path, accept, way, cache }) => {
    const reply = await fetch(`${address}/resource/${path}`, { headers: { "Accept-Encoding": accept } });
    expect([reply.headers.get("content-encoding"), reply.headers.get("cache-control")]).toEqual([way, cache]);
    expect(await reply.json()).toEqual({ a: 1 });
});
