/*
 * Checks how the channel decides which servers a player sees, how it is learnt from the native
 * shell, and how addresses and stored logins depend on the place the game is served from. No game
 * is started: each test works on fresh proxies with small hand-made configs and replaces the
 * browser globals it needs. Those globals and the platform number are put back after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ChannelInforVO } from "../../src/config/pay/ChannelInforVO";
import { ServerInforVO } from "../../src/config/pay/ServerInforVO";
import { ConstData } from "../../src/core/ConstData";
import { forgetAll } from "../../src/engine/single";
import { BasePlatform } from "../../src/platform/BasePlatform";
import { ChannelProxy } from "../../src/platform/ChannelProxy";
import { NativePlatform } from "../../src/platform/NativePlatform";
import { ServerProxy } from "../../src/platform/ServerProxy";

afterEach(() => {
    vi.unstubAllGlobals();
    ConstData.PLATFORM = 0;
    // Some tests set this global by Object.assign, which unstubAllGlobals knows nothing about, so
    // it is deleted by hand.
    Reflect.deleteProperty(globalThis, "sendToNative");
});

beforeEach(() => {
    // Has to come first, as the configs below are set on the instances that the test will then
    // use.
    forgetAll();
    ChannelProxy.instance.configs = [0, 100, 200].map(id => new ChannelInforVO({ id }));
    // Server id to the channels it serves, joined by "&": 3 serves channels 0 and 100, 5 only 0
    // and 8 only 100. Channel 0 therefore sees 3 and 5, channel 100 sees 3 and 8.
    const servers = { 3: "0&100", 5: "0", 8: "100" };
    ServerProxy.instance.configs = Object.entries(servers).map(
        ([sid, channel]) => new ServerInforVO({ sid: Number(sid), name: "", channel }),
    );
});

test("players see the servers of their channel, also after they changed it", async () => {
    await ChannelProxy.instance.initilize();
    const seen = () => ServerProxy.instance.supportList.map(server => server.sid);
    expect(seen()).toEqual([3, 5]);
    ChannelProxy.instance.setChannel("100");
    expect(seen()).toEqual([3, 8]);
});

test("the native shell tells the channel", async () => {
    ConstData.PLATFORM = 1;
    const sent: string[] = [];
    Object.assign(globalThis, { sendToNative: (text: string) => sent.push(text) });
    // Kept as a promise, because it ends only after the shell has called the global SETUP below;
    // awaiting it here would wait forever.
    const ready = ChannelProxy.instance.initilize();
    expect(sent).toEqual(['{"type":"SETUP","data":""}']);
    (Reflect.get(globalThis, "SETUP") as (answer: string) => void)('{"channel":"200"}');
    await ready;
    expect(ChannelProxy.instance.curInfo.id).toBe(200);
});

test("the native shell gets whole addresses, as it shows them in another browser", () => {
    const { URL_API } = ConstData;
    ConstData.URL_API = "https://host/game/server/api/";
    const sent: string[] = [];
    Object.assign(globalThis, { sendToNative: (text: string) => sent.push(JSON.parse(text).data) });
    for (const address of ["agreement.html", "./", "https://elsewhere/event"]) new NativePlatform().navigate(address);
    // Restored before the check, so that a failure does not leave the changed address to other
    // tests.
    ConstData.URL_API = URL_API;
    expect(sent).toEqual(["https://host/game/agreement.html", "https://host/game/", "https://elsewhere/event"]);
});

test("two games on one host remember a login each, and the first one opened takes over that of an earlier version", async () => {
    // The login lies under the bare key, as an earlier version left it. Values are JSON, hence the
    // quotes inside the string.
    const kept = new Map([["KEY_LOGIN", '"liubei"']]);
    vi.stubGlobal("localStorage", {
        getItem: (key: string) => kept.get(key) ?? null,
        setItem: (key: string, text: string) => kept.set(key, text),
        removeItem: (key: string) => kept.delete(key),
    });
    // The address is stubbed before the platform is made, so each call acts as a page freshly
    // opened at that path.
    const at = (path: string): BasePlatform => {
        vi.stubGlobal("location", { href: `https://host${path}` });
        return new BasePlatform();
    };
    const login = (path: string) => at(path).loadLocal("KEY_LOGIN");
    // The game at the root is opened first and takes the old login over, so the second finds none.
    // The slash in the query must not count as part of the path.
    expect([await login("/"), await login("/second/?a=b/c")]).toEqual(["liubei", null]);
    // Saved from /second/index.html and read from /second/: both belong to the same game, as the
    // file name does not matter.
    at("/second/index.html").saveLocal("KEY_LOGIN", '"guanyu"');
    expect([await login("/"), await login("/second/")]).toEqual(["liubei", "guanyu"]);
    at("/").removeLocal("KEY_LOGIN");
    expect([await login("/"), await login("/second/")]).toEqual([null, "guanyu"]);
});
