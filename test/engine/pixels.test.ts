import type { Browser, Page } from "playwright-core";
import { createServer, type ViteDevServer } from "vite";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { openPage } from "../page";

/** Milliseconds that a browser may take beside other tests. */
const PATIENCE = 20_000;

let vite: ViteDevServer;
let browser: Browser;
let page: Page;

beforeAll(async () => {
    vite = await createServer({ configFile: false, logLevel: "error", server: { port: 0 } });
    await vite.listen();
    browser = await openPage();
    page = await browser.newPage({ hasTouch: true });
    await page.route("**/blank", route => route.fulfill({ contentType: "text/html", body: "<canvas hidden></canvas>" }));
    await page.goto(`${vite.resolvedUrls!.local[0]}blank`);
});
afterAll(async () => {
    await browser?.close();
    await vite?.close();
});

test.each([
    {
        run: "colours",
        what: "nodes turn white and grey in the batch that draws everything",
        wanted: ["255,0,0", "255,255,255", "255,128,128", "77,77,77"],
    },
    {
        run: "filtered",
        what: "a figure in a colour filter is seen from head to foot, though it stands above and beside its place",
        wanted: ["0,255,0", "0,255,0", "0,0,0"],
    },
    {
        run: "shrunk",
        what: "a picture drawn much smaller than it is blends what lies between its pixels",
        wanted: ["32,32,32"],
    },
    {
        run: "freed",
        what: "a picture looks the same whether it was uploaded ahead or comes back because it is drawn again",
        wanted: ["128,0,0", "128,0,0"],
    },
])("$what", async ({ run, wanted }) => {
    const seen: number[][] = await page.evaluate(`import("/test/engine/pixels.ts").then(module => module.${run}())`);
    const near = (colour: number[], i: number): boolean =>
        colour.every((value, j) => Math.abs(value - Number(wanted[i].split(",")[j])) < 4);
    expect(seen.map((colour, i) => (near(colour, i) ? wanted[i] : String(colour)))).toEqual(wanted);
});

test("a window that turns while the player types turns the game; one that a keyboard makes lower does so when it is gone", async () => {
    const type = (): Promise<void> => page.evaluate('import("/test/engine/pixels.ts").then(module => module.type())');
    const size = (): Promise<string> => page.evaluate(() => document.querySelector("canvas")!.style.cssText.match(/\d+px/g)!.join(" "));
    await page.setViewportSize({ width: 960, height: 540 });
    await type();
    await page.setViewportSize({ width: 540, height: 960 });
    await vi.waitFor(async () => expect(await size()).toContain("540px 960px"), PATIENCE);
    await type();
    await page.setViewportSize({ width: 540, height: 600 });
    await page.waitForTimeout(500);
    expect(await size()).toContain("540px 960px");
    await page.keyboard.press("Enter");
    await vi.waitFor(async () => expect(await size()).not.toContain("960px"), PATIENCE);
});

test("a narrow window turns the game only where the player can turn the screen", async () => {
    const height = (): Promise<string> => page.evaluate(() => document.querySelector("canvas")!.style.height);
    await page.setViewportSize({ width: 540, height: 960 });
    await vi.waitFor(async () => expect(await height()).toBe("960px"), PATIENCE);
    const tools = await page.context().newCDPSession(page);
    await tools.send("Emulation.setTouchEmulationEnabled", { enabled: false });
    await page.setViewportSize({ width: 540, height: 950 });
    await vi.waitFor(async () => expect(await height()).toBe("303.75px"), PATIENCE);
});

test("a login has elements of its own, which the browser may fill in and which go with its window", async () => {
    const found = await page.evaluate('import("/test/engine/pixels.ts").then(module => module.fillIn())');
    const kinds = ["username", "current-password"];
    expect(found).toEqual({ kinds, texts: ["liubei", "liubei"], isKept: true, isShared: false, isLeft: false });
});

test("what ends without a word from the browser lets go of what it held, without a tap; other buttons and fingers hold nothing", async () => {
    await page.setViewportSize({ width: 960, height: 540 });
    const heard = await page.evaluateHandle<string[]>('import("/test/engine/pixels.ts").then(module => module.listen())');
    const touch = (pointerId: number, ...types: string[]): Promise<void> =>
        page.evaluate(
            ([id, ...events]) => {
                const canvas = document.querySelector("canvas")!;
                const { x, y } = canvas.getBoundingClientRect();
                const isPrimary = id === 5;
                const at = { pointerId: id as number, pointerType: "touch", isPrimary, bubbles: true, clientX: x + 50, clientY: y + 250 };
                for (const event of events) canvas.dispatchEvent(new PointerEvent(event as string, { ...at, buttons: 1 }));
            },
            [pointerId, ...types],
        );
    const since = (): Promise<string[]> => heard.evaluate(list => list.splice(0));
    const released = ["pointerdown", "pointerupoutside"];
    const tapped = ["pointerdown", "pointerup", "pointertap"];

    await touch(5, "pointerdown", "pointercancel");
    expect(await since()).toEqual(released);
    await touch(5, "pointerdown");
    await touch(6, "pointerdown", "pointerup");
    await touch(5, "pointerup");
    expect(await since()).toEqual(tapped);
    await page.mouse.click(50, 250, { button: "right" });
    await page.mouse.click(50, 250, { button: "middle" });
    expect(await since()).toEqual([]);
    await page.mouse.down();
    await page.evaluate(() => dispatchEvent(new Event("blur")));
    await page.mouse.up();
    expect(await since()).toEqual(released);
    await page.mouse.click(50, 250);
    expect(await since()).toEqual(tapped);
});

test("a second tap that is ignored begins after all when the finger moves on over a list", async () => {
    const heard = await page.evaluateHandle<string[]>('import("/test/engine/pixels.ts").then(module => module.listen(true))');
    const since = await heard.evaluate(list => {
        const canvas = document.querySelector("canvas")!;
        const { x, y } = canvas.getBoundingClientRect();
        const touch = (type: string, up: number, buttons = 1): string[] => {
            const at = { pointerId: 9, pointerType: "touch", isPrimary: true, bubbles: true, clientX: x + 90, clientY: y + 290 - up };
            canvas.dispatchEvent(new PointerEvent(type, { ...at, buttons }));
            return list.splice(0);
        };
        touch("pointerdown", 0);
        touch("pointerup", 0);
        // a mouse that is pressed again elsewhere does not go on with it
        const ended = [touch("pointerdown", 0), touch("pointerup", 0), touch("pointermove", 0, 0), touch("pointermove", 30)];
        return [ended.flat(), touch("pointerdown", 0), touch("pointermove", 5), touch("pointermove", 30), touch("pointerup", 30)];
    });
    expect(since).toEqual([[], [], [], ["pointerdown"], ["pointerupoutside"]]);
});
