// What players wait for: all that travels before the title, the town and the first battle can be touched, and what windows and scenes leave in memory.
import { rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { createServer } from "vite";
import { buildAll } from "../server/build";
import { Server } from "../server/Server";
import { openPage } from "../test/page";
import type { Visit } from "./visit";

declare const visit: Visit;

const WINDOWS = 200;
const SCENES = 50;

await buildAll();
const file = join(tmpdir(), `bench-start-${process.pid}.db`);
const server = new Server(file, ["dist"]);
const address = await server.listen();
// Code that is recompiled as it runs hot would look like a leak.
const browser = await openPage("--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode");

/** From the address until a scene shows. */
async function open(url: string): Promise<{ page: Page; ms: number }> {
    const context = await browser.newContext({ viewport: { width: 960, height: 540 } });
    const page = await context.newPage();
    await page.addInitScript(() => performance.setResourceTimingBufferSize(10_000));
    page.on("pageerror", error => console.error(error));
    const begin = performance.now();
    await page.goto(url);
    await page.waitForFunction(() => performance.getEntriesByName("title").length, null, { polling: 20, timeout: 120_000 });
    return { page, ms: performance.now() - begin };
}

/** Kilobytes of all files that had come when the scene showed. */
const bytesUntil = (page: Page, scene: string, of = ""): Promise<number> =>
    page.evaluate(
        ([scene, of]) => {
            const [{ startTime: end }] = performance.getEntriesByName(scene);
            const files = performance.getEntries().filter(entry => entry instanceof PerformanceResourceTiming);
            const come = files.filter(({ name, responseEnd }) => responseEnd < end && name.includes(of));
            return come.reduce((sum, { transferSize }) => sum + transferSize, 0) / 1024;
        },
        [scene, of],
    );

const title = await open(address);
console.log(`start.bytes: ${(await bytesUntil(title.page, "title")).toFixed(0)} KB`);
console.log(`start.ms: ${title.ms.toFixed(0)} ms`);
await title.page.context().close();

// The same game from its sources, so that the page can be told where to go; its files still come from the server.
const vite = await createServer({
    logLevel: "error",
    server: { hmr: false, watch: null, proxy: { "/resource": address, "/server": address, "/wss": { target: address, ws: true } } },
});
const { page } = await open(`http://localhost:${(await vite.listen()).config.server.port}`);
await page.addScriptTag({ type: "module", url: "/bench/visit.ts" });
await page.waitForFunction(() => "visit" in window);
const network = await page.context().newCDPSession(page);

async function heap(): Promise<number> {
    for (let i = 0; i < 3; i++) await network.send("HeapProfiler.collectGarbage");
    const { usedSize } = await network.send("Runtime.getHeapUsage");
    return usedSize / 1024;
}

/** The first rounds fill what is kept on purpose, compiled code too. */
async function leak(rounds: number, run: (rounds: number) => Promise<void>): Promise<number> {
    await page.evaluate(run, rounds);
    const before = await heap();
    await page.evaluate(run, rounds);
    return (await heap()) - before;
}

const begin = await bytesUntil(page, "title", "/resource/");
await page.evaluate(() => visit.home());
const home = await bytesUntil(page, "home", "/resource/");
console.log(`home.bytes: ${(home - begin).toFixed(0)} KB`);
await page.evaluate(() => visit.battle());
console.log(`battle.bytes: ${((await bytesUntil(page, "battle", "/resource/")) - home).toFixed(0)} KB`);
console.log(`leak.kb: ${(await leak(WINDOWS, rounds => visit.windows(rounds))).toFixed(0)} KB`);
console.log(`scene.leak.kb: ${(await leak(SCENES, rounds => visit.scenes(rounds))).toFixed(0)} KB`);

await browser.close();
await vite.close();
server.close();
for (const end of ["", "-wal", "-shm"]) rmSync(file + end, { force: true });
process.exit();
