/*
 * Builds the client, serves it from a real Server with its own database file and plays the first
 * stations in a browser, taking pictures on the way. This is done once for the web build and once
 * for the shell build, which is played by touch. A second test opens the bare index.html under
 * conditions in which the game cannot start and checks what the page says. Both are skipped where
 * no browser is installed.
 */
import { execFileSync } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import Database from "libsql";
import { afterAll, expect, test } from "vitest";
import { Server } from "../../server/Server";
import { canPlay, openPage } from "../page";
import { installHand } from "./hand";
import { Visitor } from "./Visitor";

if (!canPlay) console.log("No browser is installed: the game is not played in a real page.");

const folder = mkdtempSync(join(tmpdir(), "journey-"));
afterAll(() => rmSync(folder, { recursive: true }));

const HOSTS = [
    { host: "web", settings: {} },
    { host: "shell", settings: { VITE_STAND_INS: "1", VITE_PLATFORM: "1" } },
];

test.skipIf(!canPlay).each(HOSTS)("the first stations, as seen in the $host client", { timeout: 240_000 }, async ({ host, settings }) => {
    const client = join(folder, host);
    // The settings come after `process.env`, so they win over variables of the same name set
    // outside. The build lands in a folder named after the host.
    execFileSync(process.execPath, ["node_modules/vite/bin/vite.js", "build", "--outDir", client, "--logLevel", "error"], {
        env: { ...process.env, ...settings, NODE_ENV: "production" },
    });
    // One database for each host, beside its client: `web` gets web.db. So player01 can be
    // registered anew in both runs.
    const file = `${client}.db`;
    const server = new Server(file, [client]);
    const browser = await openPage();
    try {
        // the shell runs on phones, which are touched with a finger
        const isMobile = host === "shell";
        const page = await browser.newPage({ viewport: { width: 960, height: 540 }, isMobile, hasTouch: isMobile });
        const faults: string[] = [];
        // Errors are collected during the whole visit and compared at the very end, so one of them
        // does not cut the journey short.
        page.on("pageerror", error => faults.push(String(error.stack)));
        // Has to be installed before `goto`, since init scripts run before the page's own scripts.
        await page.addInitScript(installHand);
        const address = await server.listen();
        const credits = await fetch(`${address}/credits.txt`);
        expect(credits.headers.get("content-type")).toBe("text/plain;charset=utf-8");
        const names = await credits.text();
        for (const name of ["致谢", "Delapouite", "## pixi.js", "SIL OPEN FONT LICENSE"]) expect(names).toContain(name);
        await page.goto(address);
        const player = new Visitor(page, `pictures/journey/${host}`, isMobile);

        await player.tap("btnClose");
        await player.picture("title");
        await player.tap("btnAgree", "btnEnter", "btnAccount", "btnReg");
        await player.type("txtName", "player01");
        await player.type("txtPwd0", "secret-1");
        await player.type("txtPwd1", "secret-1");
        await player.picture("account");
        // The first btnOK sends the registration, the second answers the confirmation that
        // follows, and btnEnter goes on into the game.
        await player.tap("btnOK", "btnOK", "btnEnter");
        await player.type("txtInput", "周扛刀");
        // the Enter that confirms an input method's composition must not submit the form
        await page.dispatchEvent("input", "keydown", { key: "Enter", keyCode: 229 });
        // The field still has the focus, which shows that the form stayed open after that key.
        expect(await page.evaluate(() => document.activeElement?.tagName)).toBe("INPUT");
        await player.tap("btnOK");
        await player.follow("HomeUI");
        await player.picture("town");
        await player.follow("HeroUI");
        await player.picture("hero");
        await player.follow("HellUI");
        await player.picture("tower");
        await player.follow("BATTLE_FIVE_UI");
        await player.picture("battle");
        await player.watch("WIN_HELL_UI");
        await player.picture("victory");
        await player.tap("btnClose");
        await player.follow("WorldUI");
        await player.picture("world");

        await player.tap("btnClose", "btnTask");
        await player.pass(1);
        expect(await player.read()).toContain("1650");
        // who has this level may chat
        const grow = "UPDATE save SET data = json_set(data, '$.lord.main.base[0]', 15)";
        const data = new Database(file);
        // Changing the stored rows once would not last, because the page still holds the old level
        // and saves it when it closes. The trigger sets the level again after each insert, so the
        // reloaded page finds 15.
        data.exec(`${grow}; CREATE TRIGGER grown AFTER INSERT ON save BEGIN ${grow}; END`);
        data.close();
        // everything is saved when the page is closed
        await page.reload();
        await player.tap("btnEnter");
        await player.follow("HomeUI");
        // The same number as before the reload, so the closing page has saved what the player had
        // earned.
        expect(await player.read()).toContain("1650");
        await player.tap("btnChat");
        await player.type("txtInput", "大家好");
        await player.tap("btnSend");
        // The message has to travel to the server and back before it is shown, so the text is
        // polled for up to 20 seconds.
        await expect.poll(() => player.read(), { timeout: 20_000 }).toContain("Lv15.周扛刀\n大家好");
        expect(faults).toEqual([]);
    } finally {
        // Runs after a failed step too, so neither the browser nor the server outlives the test.
        await browser.close();
        server.close();
    }
});

test.skipIf(!canPlay).each([
    { state: "code that does not arrive", before: "", says: "游戏未能启动，点击这里重试" },
    { state: "a browser that is too old", before: "delete Object.hasOwn", says: "浏览器版本过旧，请更新后再来" },
    {
        state: "a browser that may not use the graphics chip",
        before: "HTMLCanvasElement.prototype.getContext = () => null",
        says: "游戏画不出来。请在浏览器设置里打开“硬件加速”（图形加速），或换一个浏览器，再点击这里重试",
    },
])("the page speaks of $state", async ({ before, says }) => {
    const browser = await openPage();
    const page = await browser.newPage();
    // Takes an ability away from the browser before the page's own scripts look for it.
    await page.addInitScript(before);
    // The navigation is answered with index.html and all other requests are aborted, so no server
    // is needed and the words must come from that file alone.
    await page.route("**", route => (route.request().isNavigationRequest() ? route.fulfill({ path: "index.html" }) : route.abort()));
    await page.goto("http://localhost/");
    expect(await page.textContent("p")).toBe(says);
    await browser.close();
});
