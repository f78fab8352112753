// What the player of a weak phone waits for: its processor is four times slower than this one, and the server 60 ms away at 10 Mbit/s.
import type { Browser, BrowserContext, Page } from "playwright-core";
import { type Hand, installHand } from "../test/journey/hand";
import type { Visit } from "./visit";

declare const hand: Hand;
declare const visit: Visit;

/** Milliseconds that the logo takes on any phone. */
const LOGO = 2500;
const SLOWER = 4;
const LINE = { offline: false, latency: 60, downloadThroughput: 10e6 / 8, uploadThroughput: 10e6 / 8 };

/** `login` is what the device remembers of the player, `way` the built file of visit.ts. */
export async function measurePhone(browser: Browser, address: string, login: string, way: string): Promise<Record<string, number>> {
    const context = await browser.newContext({
        viewport: { width: 844, height: 390 },
        deviceScaleFactor: 2,
        hasTouch: true,
        isMobile: true,
    });
    await context.addInitScript(installHand);
    await context.addInitScript(text => {
        localStorage.setItem("KEY_LOGIN", text);
        localStorage.setItem("version", "101");
    }, login);
    const page = await open(context, address);
    const title = (await free(page, "btnEnter")) - LOGO;
    await page.waitForTimeout(500);
    let begin = await tap(page, "btnEnter");
    const town = (await free(page, "btnDepot")) - begin;
    await page.waitForTimeout(500);
    await tap(page, "btnWorld");
    await toMission(page);
    await page.waitForTimeout(500);
    begin = await tap(page, "btnEnter");
    const battle = (await shown(page, "battle")) - begin;
    await page.addScriptTag({ type: "module", url: way });
    await page.waitForFunction(() => "visit" in window);
    const clock = await page.evaluate(() => visit.clock(2));
    await page.close();
    const again = (await free(await open(context, address), "btnEnter")) - LOGO;
    await context.close();
    return { title, again, town, battle, clock };
}

async function open(context: BrowserContext, address: string): Promise<Page> {
    const page = await context.newPage();
    page.on("pageerror", error => console.error(error));
    const network = await context.newCDPSession(page);
    await network.send("Emulation.setCPUThrottlingRate", { rate: SLOWER });
    await network.send("Network.enable");
    await network.send("Network.emulateNetworkConditions", LINE);
    await page.goto(address, { waitUntil: "commit" });
    return page;
}

/** When a part can be touched, in milliseconds since the page was opened. */
const free = (page: Page, part: string): Promise<number> =>
    page.evaluate(async part => {
        while (typeof hand.place(part) === "string") await new Promise(requestAnimationFrame);
        return performance.now();
    }, part);

/** When a scene is shown. */
const shown = (page: Page, scene: string): Promise<number> =>
    page.evaluate(async scene => {
        while (!performance.getEntriesByName(scene).length) await new Promise(requestAnimationFrame);
        return performance.getEntriesByName(scene)[0].startTime;
    }, scene);

/** Taps a part and returns the time. */
async function tap(page: Page, part: string): Promise<number> {
    await free(page, part);
    const place = await page.evaluate(part => hand.place(part), part);
    if (typeof place === "string") return tap(page, part);
    const now = await page.evaluate(() => performance.now());
    await page.touchscreen.tap(place.x, place.y);
    return now;
}

/** Through what is said on the map, to the window of its first mission. */
async function toMission(page: Page): Promise<void> {
    for (;;) {
        const next = await page.evaluate(() => {
            if (hand.shows("MISSION_ENTER_UI")) return null;
            const places = ["btnSkip", "MISSION_TOWN_ITEM1", "MISSION_TOWN_ITEM0"].map(part => hand.place(part));
            return places.find(place => typeof place !== "string") ?? "wait";
        });
        if (next === null) return;
        if (typeof next !== "string") await page.touchscreen.tap(next.x, next.y);
        await page.waitForTimeout(300);
    }
}
