/*
 * Asks a real Server over HTTP for files from a temporary folder, and checks packing, caching,
 * older builds, ranges and what slow or greedy readers cost. The folder, the server and its
 * address are set up once and shared, so tests must leave the common files as they are. Where
 * fetch would hide too much, raw sockets send the requests and leave the answers unread.
 */
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readlinkSync, rmSync, truncateSync, writeFileSync } from "node:fs";
import { connect } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { brotliCompressSync, gzipSync } from "node:zlib";
import { afterAll, beforeAll, expect, test } from "vitest";
import { Server } from "../../server/Server";

const folder = mkdtempSync(join(tmpdir(), "files-"));
const LARGE = 100 << 20;
let server: Server;
let address: string;

/**
 * Ties a file to a mark in the list of a build. A request that carries this mark as its query may
 * be cached for a year, one with another query or none may not. The resource folder must exist
 * already.
 */
const listFile = (build: string, url: string, mark: string) =>
    writeFileSync(join(build, "resource/default.res.json"), JSON.stringify({ files: { key: { url, mark } } }));

beforeAll(async () => {
    mkdirSync(join(folder, "resource"));
    for (const name of ["packed", "plain"]) writeFileSync(join(folder, `resource/${name}.json`), '{"a":1}');
    // Only packed.json has packed copies beside it; plain.json has none and so must travel as it
    // is, whatever the browser accepts.
    writeFileSync(join(folder, "resource/packed.json.br"), brotliCompressSync('{"a":1}'));
    writeFileSync(join(folder, "resource/packed.json.gz"), gzipSync('{"a":1}'));
    listFile(folder, "packed.json", "0a1b2c");
    writeFileSync(join(folder, "large.mp3"), "sound");
    // Extends the five bytes of "sound" to 100 MiB with zeros, without having to build that much
    // in memory. The start stays readable for the range tests.
    truncateSync(join(folder, "large.mp3"), LARGE);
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
    { path: "plain.json?v=1798778034851", accept: "br, gzip", way: null, cache: "no-cache" },
    { path: "packed.json", accept: "identity", way: null, cache: "no-cache" },
])("$path for $accept travels as $way", async ({ path, accept, way, cache }) => {
    const reply = await fetch(`${address}/resource/${path}`, { headers: { "Accept-Encoding": accept } });
    expect([reply.headers.get("content-encoding"), reply.headers.get("cache-control")]).toEqual([way, cache]);
    // fetch unpacks the reply by its content-encoding, so a wrong header or a damaged copy would
    // show here.
    expect(await reply.json()).toEqual({ a: 1 });
});

test("a page that was open before an update gets the pictures of its own build, and none that do not fit", async () => {
    // The newest build comes first: a request without a mark gets its picture, while ?111111
    // reaches back to the older one. ?000000 belongs to neither and gets 404 instead of a picture
    // that does not fit.
    const builds = ["222222", "111111"].map(mark => {
        const build = join(folder, mark);
        mkdirSync(join(build, "resource"), { recursive: true });
        writeFileSync(join(build, "resource/sheet.webp"), mark);
        listFile(build, "sheet.webp", mark);
        return build;
    });
    const updated = new Server(":memory:", builds);
    const root = await updated.listen();
    const ask = async (mark: string) => {
        const reply = await fetch(`${root}/resource/sheet.webp${mark}`);
        return reply.ok ? reply.text() : reply.status;
    };
    expect(await Promise.all(["", "?222222", "?111111", "?000000"].map(ask))).toEqual(["222222", "222222", "111111", 404]);
    updated.close();
});

// Both ends of a range are included, so 3-4 of "sound" is "nd". The last byte is LARGE - 1, so a
// range that starts at LARGE lies outside the file.
test.each([
    { range: "bytes=0-1", status: 206, text: "so" },
    { range: "bytes=3-4", status: 206, text: "nd" },
    { range: `bytes=${LARGE}-`, status: 416, text: "" },
])("sound is sent in parts, as browsers ask for it: $range", async ({ range, status, text }) => {
    const reply = await fetch(`${address}/large.mp3`, { headers: { Range: range } });
    expect([reply.status, await reply.text()]).toEqual([status, text]);
});

test("a range beyond all numbers is answered with the whole file", async () => {
    const reply = await fetch(`${address}/resource/plain.json`, { headers: { Range: "bytes=0-99999999999999999999" } });
    expect([reply.status, await reply.json()]).toEqual([200, { a: 1 }]);
});

/** How often this process has the file open, according to Linux. */
const opened = (): number =>
    readdirSync("/proc/self/fd").filter(fd => {
        try {
            return readlinkSync(`/proc/self/fd/${fd}`).endsWith("large.mp3");
        } catch {
            // A descriptor may be gone between the listing and this look at it, such as the one
            // that readdirSync itself used for the folder.
            return false;
        }
    }).length;

test.runIf(existsSync("/proc/self/fd"))("readers who take nothing cost little, and nothing once they have gone", async () => {
    const before = process.memoryUsage().arrayBuffers;
    const readers = Array.from({ length: 20 }, (_, i) => {
        const reader = connect(Number(new URL(address).port)).pause();
        // Half of the readers send GET, half HEAD, each five times in a row. Neither "bytes=" nor
        // "bytes=9-5" is a valid range, so no reader gets off with a small part.
        const request = `${i % 2 ? "GET" : "HEAD"} /large.mp3 HTTP/1.1\r\nHost: x\r\nRange: bytes=${i % 3 ? "" : "9-5"}\r\n\r\n`;
        reader.write(request.repeat(5));
        return reader;
    });
    // Ten readers use GET, and each has the file open once in spite of five requests: the next
    // answer waits for the one before. HEAD opens nothing.
    await expect.poll(opened).toBe(10);
    expect(process.memoryUsage().arrayBuffers - before).toBeLessThan(LARGE / 2);
    for (const reader of readers) reader.destroy();
    await expect.poll(opened).toBe(0);
});

test("whoever asks on and on without waiting for answers is cut off", async () => {
    const line = connect(Number(new URL(address).port));
    // A connection that is cut may end in an error, which would bring down the test run if nobody
    // listened.
    line.on("error", () => {});
    const gone = new Promise(done => line.once("close", done));
    line.write("GET /resource/packed.json HTTP/1.1\r\nHost: x\r\n\r\n".repeat(1000));
    let text = "";
    line.on("data", data => {
        text += data;
    });
    await gone;
    // Splitting gives one piece more than there are answers, so at most 18 of the 1000 requests
    // were answered with 200.
    expect(text.split("HTTP/1.1 200").length).toBeLessThan(20);
});
