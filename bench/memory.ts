// What many scenes and windows leave behind in a phone's memory.
import { readFileSync } from "node:fs";
import { installHand } from "../test/journey/hand";
import { openPage } from "../test/page";
import { openGame, PLAYER } from "./client";
import type { Visit } from "./visit";

declare const visit: Visit;

const WINDOWS = 200;

const game = await openGame();
// Without optimising compilers, whose code would look like a leak.
const browser = await openPage("--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode");
const page = await browser.newPage({ viewport: { width: 480, height: 270 } });
page.on("pageerror", error => console.error(error));
await page.addInitScript(installHand);
await game.enter(page);
await page.evaluate(({ username, password }) => visit.enrol(username, password), PLAYER);
const tools = await page.context().newCDPSession(page);

async function heap(): Promise<number> {
    for (let i = 0; i < 3; i++) await tools.send("HeapProfiler.collectGarbage");
    const { usedSize } = await tools.send("Runtime.getHeapUsage");
    return usedSize / 1024;
}

/** Memory that a round adds. A first one fills the caches. */
async function growth(round: () => Promise<void>): Promise<string> {
    await round();
    const before = await heap();
    await round();
    return `${((await heap()) - before).toFixed(0)} KB`;
}

/** Megabytes of private memory of the page's process, including decoded pictures and sounds. */
async function pageMemory(): Promise<number> {
    const { processInfo } = await (await browser.newBrowserCDPSession()).send("SystemInfo.getProcessInfo");
    const pages = processInfo.filter(({ type }) => type === "renderer");
    const sizes = pages.map(({ id }) => Number(/^RssAnon:\s+(\d+)/m.exec(readFileSync(`/proc/${id}/status`, "utf8"))?.[1]));
    return Math.max(...sizes) / 1024;
}

const scenes = await growth(() => page.evaluate(() => visit.scenes(1)));
console.log(`phone.textures.mb: ${(await page.evaluate(() => visit.pictures())).toFixed(0)} MB`);
console.log(`phone.sounds.mb: ${(await page.evaluate(() => visit.sounds())).toFixed(0)} MB`);
if (process.platform === "linux") console.log(`phone.page.mb: ${(await pageMemory()).toFixed(0)} MB`);
console.log(`phone.heap.kb: ${scenes}`);
console.log(`leak.kb: ${await growth(() => page.evaluate(rounds => visit.windows(rounds), WINDOWS))}`);
await browser.close();
game.close();
process.exit();
