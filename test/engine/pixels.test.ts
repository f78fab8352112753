import type { Browser, Page } from "playwright-core";
import { createServer, type ViteDevServer } from "vite";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { openPage } from "../page";

let vite: ViteDevServer;
let browser: Browser;
let page: Page;

beforeAll(async () => {
    vite = await createServer({ configFile: false, logLevel: "error", server: { port: 0 } });
    await vite.listen();
    browser = await openPage();
    page = await browser.newPage();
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
    await vi.waitFor(async () => expect(await size()).toContain("540px 960px"));
    await type();
    await page.setViewportSize({ width: 540, height: 600 });
    await page.waitForTimeout(500);
    expect(await size()).toContain("540px 960px");
    await page.keyboard.press("Enter");
    await vi.waitFor(async () => expect(await size()).not.toContain("960px"), 3000);
});

test("a touch that the system takes away lets go of what it held, without a tap", async () => {
    await page.setViewportSize({ width: 960, height: 540 });
    const heard = await page.evaluate('import("/test/engine/pixels.ts").then(module => module.interrupt())');
    expect(heard).toEqual(["pointerdown", "pointerupoutside"]);
});
