// The figures of a battle that must not grow worse: its frames in a browser, and how fast it runs without any display.
import "../test/setup";
import { Server } from "../server/Server";
import { buildClient, CLIENT } from "./client";

const { openArena } = await import("../test/worlds/arena");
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

const speed = await simulate();
await buildClient();
const server = new Server(":memory:", [CLIENT]);
const address = `${await server.listen()}/bench/field.html`;
/** Timers are only exact to microseconds in an isolated page, and a frame takes a few hundred of them. */
const ISOLATED = { "Cross-Origin-Opener-Policy": "same-origin", "Cross-Origin-Embedder-Policy": "require-corp" };
const browser = await openPage("--enable-precise-memory-info");

interface Figures {
    /** Milliseconds of script in the median frame. */
    median: number;
    p99: number;
    fps: number;
    /** Kilobytes allocated per second of game time. */
    garbage: number;
    /** Pictures on the screen at the end. */
    sprites: number;
}

async function field(query: string): Promise<Figures> {
    const page = await browser.newPage({ viewport: { width: 960, height: 540 } });
    const broken = new Promise<never>((_, fail) => page.on("pageerror", fail));
    await page.route(`${address}*`, async route => {
        const response = await route.fetch();
        await route.fulfill({ response, headers: { ...response.headers(), ...ISOLATED } });
    });
    await page.goto(`${address}?${query}`);
    await Promise.race([broken, page.waitForFunction(() => document.title.startsWith("{"), null, { timeout: 120_000 })]);
    const figures = JSON.parse(await page.title());
    await page.close();
    return figures;
}

const half = await field("units=200&sharp");
const whole = await field("units=400");
const bare = await field(`units=${half.sprites}&parade`);
const figures: [name: string, value: number, unit?: string][] = [
    ["battle.frame.ms", half.median, "ms"],
    ["battle.p99.ms", half.p99, "ms"],
    ["battle.growth", whole.median / half.median],
    ["battle.over_bare", half.median / bare.median],
    ["battle.alloc.kb", half.garbage, "KB/s"],
    ["battle.fps", half.fps, "fps"],
    ["battle.speed", speed, "times"],
];
for (const [name, value, unit = "times"] of figures) console.log(`${name}: ${value.toFixed(value < 100 ? 2 : 0)} ${unit}`);
await browser.close();
server.close();
process.exit();
