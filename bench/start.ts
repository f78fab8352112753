// What the game asks of a phone: bytes for its first stages, patience, and memory after many windows and scenes.
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { Server } from "../server/Server";
import { ConstData } from "../src/core/ConstData";
import type { ResourceList } from "../src/engine/ResourceList";
import { type Hand, installHand } from "../test/journey/hand";
import { openPage } from "../test/page";
import { buildClient, CLIENT } from "./client";
import { measurePhone } from "./phone";
import type { Visit } from "./visit";

declare const hand: Hand;
declare const visit: Visit;

const WINDOWS = 200;
const PLAYER = { username: "quick-1", password: "secret-1" };

await buildClient();
const assets = readdirSync(`${CLIENT}/assets`).map(file => `assets/${file}`);
const chunk = (name: string): string => assets.find(file => file.startsWith(`assets/${name}-`) && file.endsWith(".js"))!;

/** Kilobytes that travel for these files, each once. */
const weigh = (files: string[]): string => {
    const sizeOf = (file: string) => statSync(existsSync(`${CLIENT}/${file}.br`) ? `${CLIENT}/${file}.br` : `${CLIENT}/${file}`).size;
    return `${Math.round([...new Set(files)].reduce((sum, file) => sum + sizeOf(file), 0) / 1024)} KB`;
};
const list: ResourceList = JSON.parse(readFileSync(`${CLIENT}/resource/default.res.json`, "utf8"));
const filesOf = (...groups: string[]): string[] =>
    groups.flatMap(group => list.groups[group].map(key => `resource/${list.files[key].url}`));
const page = readFileSync(`${CLIENT}/index.html`, "utf8");
const named = [...page.matchAll(/(?:href|src)="\/?((?:assets|resource)\/[^"?]+)/g)].map(([, file]) => file);
console.log(`start.bytes: ${weigh(["index.html", ...named, ...filesOf("title")])}`);
console.log(`home.bytes: ${weigh([chunk("town"), ...filesOf(...ConstData.GROUP_HOME.parts!)])}`);
console.log(`battle.bytes: ${weigh([chunk("battle"), ...filesOf(...ConstData.GROUP_BATTLE.parts!)])}`);

const file = join(tmpdir(), `bench-start-${process.pid}.db`);
const server = new Server(file, [CLIENT]);
const address = await server.listen();
const way = `/${chunk("visit")}`;

// Code that is recompiled as it runs hot would look like a leak.
const steady = await openPage("--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode");
const visitor = await steady.newPage({ viewport: { width: 480, height: 270 } });
visitor.on("pageerror", error => console.error(error));
await visitor.addInitScript(installHand);
await visitor.goto(address);
await visitor.waitForFunction(() => performance.getEntriesByName("title").length, null, { timeout: 120_000 });
await visitor.addScriptTag({ type: "module", url: way });
await visitor.waitForFunction(() => "visit" in window);
await visitor.evaluate(({ username, password }) => visit.enrol(username, password), PLAYER);

// Else it would go on drawing while the phone is measured.
const tools = await visitor.context().newCDPSession(visitor);
await tools.send("Debugger.enable");
await tools.send("Debugger.pause");
const browser = await openPage();
const login = JSON.stringify({ agree: 1, serverid: 1, channel: 0, ...PLAYER });
const { clock, ...waits } = await measurePhone(browser, address, login, way);
await browser.close();
await tools.send("Debugger.disable");
for (const [stage, ms] of Object.entries(waits)) console.log(`phone.${stage}.ms: ${ms.toFixed(0)} ms`);
console.log(`phone.clock: ${clock.toFixed(2)} times`);

async function heap(): Promise<number> {
    for (let i = 0; i < 3; i++) await tools.send("HeapProfiler.collectGarbage");
    const { usedSize } = await tools.send("Runtime.getHeapUsage");
    return usedSize / 1024;
}

/** What a round leaves behind; an earlier one fills what is kept on purpose, compiled code too. */
async function growth(round: () => Promise<void>): Promise<string> {
    await round();
    const before = await heap();
    await round();
    return `${((await heap()) - before).toFixed(0)} KB`;
}

const scenes = await growth(() => visitor.evaluate(() => visit.scenes(1)));
console.log(`phone.textures.mb: ${(await visitor.evaluate(() => hand.pictures())).toFixed(0)} MB`);
console.log(`phone.heap.kb: ${scenes}`);
console.log(`leak.kb: ${await growth(() => visitor.evaluate(rounds => visit.windows(rounds), WINDOWS))}`);

await steady.close();
server.close();
for (const end of ["", "-wal", "-shm"]) rmSync(file + end, { force: true });
process.exit();
