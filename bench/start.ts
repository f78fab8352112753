// How much a new player waits for: all that travels until the title can be touched, and what windows and scenes leave behind.
import { rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { buildAll } from "../server/build";
import { Server } from "../server/Server";
import { openPage } from "../test/page";

if (!process.env.BUILT) await buildAll();
const file = join(tmpdir(), `bench-start-${process.pid}.db`);
const server = new Server(file, ["dist"]);
const address = await server.listen();
const browser = await openPage();

interface Start {
    bytes: number;
    ms: number;
}

async function start(): Promise<Start> {
    const context = await browser.newContext({ viewport: { width: 960, height: 540 } });
    const page = await context.newPage();
    const network = await context.newCDPSession(page);
    await network.send("Network.enable");
    let bytes = 0;
    const files = new Map<string, string>();
    network.on("Network.requestWillBeSent", ({ requestId, request }) => files.set(requestId, request.url));
    network.on("Network.loadingFinished", ({ requestId, encodedDataLength }) => {
        bytes += encodedDataLength;
        if (process.env.FILES) console.log(String(encodedDataLength).padStart(8), files.get(requestId));
    });
    const begin = performance.now();
    await page.goto(address);
    await page.waitForFunction(() => performance.getEntriesByName("title").length > 0, null, { polling: 50, timeout: 60_000 });
    const ms = performance.now() - begin;
    await context.close();
    return { bytes, ms };
}

const first = await start();
console.log(`start.bytes: ${(first.bytes / 1024).toFixed(0)} KB`);
console.log(`start.ms: ${first.ms.toFixed(0)} ms`);
await browser.close();
server.close();
for (const end of ["", "-wal", "-shm"]) rmSync(file + end, { force: true });
process.exit();
