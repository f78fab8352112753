// Measures a battle: the script time of its frames in a browser, and how fast it runs without any display.
import "../test/setup";
import { createServer } from "vite";

const { openArena } = await import("../test/battle/arena");
const { openPage } = await import("../test/page");

/** Forty units on their own, a minute of their fight. */
async function simulate(): Promise<number> {
    const arena = await openArena();
    for (let i = 0; i < 40; i++)
        arena.add(i % 2, [1, 2, 3, 4][(i >> 1) % 4], 500 + ((i * 37) % 1100), 110 + ((i * 53) % 300), { hp: 1e9, critPhy: 5, miss: 3 });
    arena.run(30);
    const start = performance.now();
    arena.run(60);
    arena.game.close();
    return 60_000 / (performance.now() - start);
}

console.log(`battle.speed: ${Math.round(await simulate())} times real time`);

const vite = await createServer({ logLevel: "error", server: { hmr: false, watch: null } });
const address = `http://localhost:${(await vite.listen()).config.server.port}/bench/field.html`;
const browser = await openPage();

async function field(query: string): Promise<{ median: number; p99: number; mean: number }> {
    const page = await browser.newPage({ viewport: { width: 960, height: 540 } });
    page.on("pageerror", error => console.error(error));
    await page.goto(`${address}?${query}`);
    await page.waitForFunction(() => document.title.startsWith("{"), null, { timeout: 120_000 });
    const times = JSON.parse(await page.title());
    await page.close();
    return times;
}

const [bare, half, whole] = [await field("units=200&parade"), await field("units=200"), await field("units=400")];
console.log(`battle.200.median: ${half.median.toFixed(2)} ms`);
console.log(`battle.200.p99: ${half.p99.toFixed(2)} ms`);
console.log(`battle.200.over.bare: ${(half.mean / bare.mean).toFixed(1)}`);
console.log(`battle.400.over.200: ${(whole.mean / half.mean).toFixed(2)}`);
await browser.close();
await vite.close();
process.exit();
