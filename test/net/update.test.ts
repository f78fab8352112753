/*
 * Checks what an open page does when the server already has a newer game. `openedBefore` builds
 * that situation: the page names one script, the server's start page names another, and a reload
 * is only counted. It wraps the `fetch` it finds, so it has to be called after `online` and
 * `register`. Other requests still reach the real server, which lets a test see what was used up
 * there and what was not.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Rules } from "../../server/Rules";
import { DEFAULTS } from "../../server/Settings";
import { COMMANDS } from "../../server/staff/commands";
import { World } from "../../server/World";
import type { GoodInforVO } from "../../src/config/goods/GoodInforVO";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { ask } from "../../src/net/ask";
import { Exchange_Req } from "../../src/net/req/mail/Exchange_Req";
import { Store_Login_Req } from "../../src/net/store/Store_Login_Req";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { at } from "../server/Player";
import { stopServers, temporaryFile } from "../server/start";
import { answer, online, register, reload } from "../worlds/online";

/** A good that only the newer game has. */
const NEW = 1999;

afterEach(() => {
    vi.unstubAllGlobals();
    stopServers();
});

/**
 * Shared with the fake `document`, which reads `code` at each call. A test can thus turn the old
 * page into the new one later on.
 */
const page = { code: "" };

/** The page was opened before the server's game was updated; returns how often it reloads. */
function openedBefore() {
    page.code = "old.js";
    const line = globalThis.fetch;
    const reloading = vi.fn();
    vi.stubGlobal("document", { querySelector: () => ({ getAttribute: () => page.code }) });
    // Forgets whatever is written, so no earlier renewal is ever found.
    vi.stubGlobal("sessionStorage", { getItem: () => null, setItem: () => {} });
    vi.stubGlobal("location", { pathname: "/", reload: reloading });
    // Only the start page is answered here, with the newer script.
    vi.stubGlobal("fetch", (url: string, init: RequestInit) => (url === "/" ? Promise.resolve(new Response("new.js")) : line(url, init)));
    return reloading;
}

test("a page older than a good leaves it to the one that takes its place", async () => {
    const file = temporaryFile();
    const world = new World(file, { ...DEFAULTS, now: () => at(12) }, new Rules());
    // Makes the code `fresh` worth three of the good 1999, which the client does not know yet.
    await COMMANDS.code.run(world, "fresh", `${NEW}&3`);
    // Closed before `online` opens the same database file.
    world.close();
    await online({}, file);
    await register("liubei-1", "刘备");
    const reloading = openedBefore();
    expect(await ask(new Exchange_Req(), "fresh")).toBeNull();
    expect(reloading).toHaveBeenCalledOnce();
    // The page stays usable after the refused exchange, and its progress can still be saved.
    expect(await StoreProxy.instance.saveAwait()).toBe(true);

    // From here on the page names the same script as the server, as it would after reloading.
    page.code = "new.js";
    await reload("liubei-1");
    GoodProxy.instance.configs = [{ id: NEW } as GoodInforVO];
    // The code works now, so the first try did not use it up.
    const [rewards] = await answer(new Exchange_Req(), "fresh");
    expect(rewards).toMatchObject([{ id: NEW, amount: 3 }]);
});

test("a page that is older than the game loads no save", async () => {
    await online();
    await register("liubei-1", "刘备");
    const reloading = openedBefore();
    const loaded = vi.fn();
    void ask(new Store_Login_Req()).then(loaded);
    await expect.poll(() => reloading.mock.calls.length).toBe(1);
    // Leaves the login's reply 50 ms to arrive, so that a save loaded after the reload began would
    // be noticed.
    await new Promise(later => setTimeout(later, 50));
    expect(loaded).not.toHaveBeenCalled();
});

test("who enters cannot tap again while the page still asks for a newer game", async () => {
    const { said } = await online();
    await register("liubei-1", "刘备");
    openedBefore();
    const line = globalThis.fetch;
    let tell = (): void => {};
    // The start page's answer is held back until `tell` is called. The executor runs at once, so
    // `tell` is already the real function when this statement ends.
    const page = new Promise<Response>(done => {
        tell = () => done(new Response("old.js"));
    });
    // `line` is the fetch of `openedBefore`, whose own answer for the start page is covered here.
    vi.stubGlobal("fetch", (url: string, init: RequestInit) => (url === "/" ? page : line(url, init)));
    const entering = ask(new Store_Login_Req());
    await expect.poll(() => said.at(-1)).toBe("wait:1");
    // The answer names the page's own script, so the login goes on without a reload.
    tell();
    expect(await entering).not.toBeNull();
    expect(said.at(-1)).toBe("endWait:undefined");
});
