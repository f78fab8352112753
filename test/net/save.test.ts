/*
 * Plays the client's saving, loading and page renewal, for the most part in a game set up by
 * `online`, where `reload` gives back the stored document. The proxies are singletons, so a test
 * reads its results from the same `instance` objects that the game changes. A lost connection is
 * made by replacing `fetch` after registration, because the setup itself needs a working line. The
 * tests of the page put small fakes in place of the browser's globals, which are taken away again
 * after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Countdown } from "../../src/config/ids/Countdown";
import { Counter } from "../../src/config/ids/Counter";
import { SaveMark } from "../../src/core/scene/SaveMark";
import { SceneID } from "../../src/core/scene/SceneID";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import type { StoreRecord } from "../../src/net/api/store";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { AccountVO } from "../../src/net/store/AccountVO";
import { revealCredential } from "../../src/net/store/credential";
import { isRenewed, renewPage } from "../../src/net/store/renewPage";
import { Store_Login_Req } from "../../src/net/store/Store_Login_Req";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { saveAside } from "../../src/net/store/saveWhenLeft";
import { at, Player } from "../server/Player";
import { stopServers } from "../server/start";
import { offline, online, register, reload } from "../worlds/online";

afterEach(() => {
    vi.unstubAllGlobals();
    stopServers();
});

test("a save comes back letter for letter, its sections in their order", async () => {
    await online();
    await register("liubei-1", "刘备");
    for (const id of [101, 102]) HeroProxy.instance.addEmploy(id, 0);
    GoodProxy.instance.addItem(1100, 7, false);
    LordProxy.instance.soloTeam = [102];
    HellProxy.instance.cur.setv(4);
    // The mark has to be up here, or finding it down after the save would prove nothing.
    expect(SaveMark.instance.willSave).toBe(true);
    expect(await StoreProxy.instance.saveAwait()).toBe(true);
    expect(SaveMark.instance.willSave).toBe(false);

    const saved = StoreProxy.instance.saveData;
    // Empties the client first, so that the equality below can come only from what was loaded.
    StoreProxy.instance.startNew();
    expect(StoreProxy.instance.saveData).not.toBe(saved);
    const document = (await reload("liubei-1"))!;
    expect(document).toBe(saved);
    // With its top-level sections in reverse the document must still load, and writing it again
    // must give the first order. So neither reading nor writing may depend on the order in which
    // sections arrive.
    StoreProxy.instance.loadData = JSON.stringify(Object.fromEntries(Object.entries(JSON.parse(document)).reverse()));
    expect(StoreProxy.instance.saveData).toBe(saved);
    expect(StoreProxy.instance.store).toMatchObject({ nickname: "刘备", createTime: at(12) });
});

test("a save in a session that is over ends the deed; what is to be saved waits for the way out", async () => {
    const game = await online();
    const { said, url } = game;
    await register("guanyu-1", "关羽");
    GoodProxy.instance.addItem(1100, 1, false);
    // A second login to the same account ends the session that the client still believes in.
    await (await new Player(url).login("guanyu-1")).enter();
    const deed = vi.fn();
    // This promise is not meant to settle, so awaiting it would hang the test.
    void StoreProxy.instance.saveAwait().then(deed);
    expect(await StoreProxy.instance.save()).toBe("home");
    // A timer fires only after the promise callbacks already queued, so a `deed` that was about to
    // run would have run by now.
    await new Promise(later => setTimeout(later));
    expect(deed).not.toHaveBeenCalled();
    // The unsaved change stays marked until the player confirms the message; only then do the mark
    // and the account go.
    expect(SaveMark.instance.willSave).toBe(true);
    game.ok();
    expect(said.at(-1)).toBe("scene:title");
    expect(SaveMark.instance.willSave).toBe(false);
    expect(StoreProxy.instance.cache.account).toBeNull();
});

test("a lost save waits for the player and then answers all", async () => {
    const game = await online();
    await register("zhangfei", "张飞");
    // Taken after the setup, so that the line put back later is the one this game was using.
    const line = globalThis.fetch;
    vi.spyOn(console, "warn").mockReturnValue();
    vi.stubGlobal("fetch", async () => Promise.reject(new TypeError("fetch failed")));
    const first = StoreProxy.instance.saveAwait();
    // The message must be up before the line is restored, or the first save might succeed without
    // having been lost.
    await expect.poll(() => game.said.at(-1)).toBe("serverSays:网络异常");
    vi.stubGlobal("fetch", line);
    game.ok();
    // Asked for right after the player's OK, perhaps while the first save is still being repeated.
    // Both callers must get their answer.
    const second = StoreProxy.instance.saveAwait();
    expect(await Promise.all([first, second])).toEqual([true, true]);
});

test("a silent save that is lost is made up for, but not for a player who has left", async () => {
    await online();
    await register("dianwei1", "典韦");
    // `Object.assign` returns its target, so `mark` is the singleton itself and not a copy.
    const mark = Object.assign(SaveMark.instance, { curID: SceneID.HOME });
    vi.spyOn(console, "warn").mockReturnValue();
    vi.stubGlobal("fetch", async () => Promise.reject(new TypeError("fetch failed")));
    // The lost request does not reject here; the raised mark is the only trace that something is
    // still to be saved.
    await saveAside();
    expect(mark.willSave).toBe(true);
    const late = saveAside();
    // The player leaves between the start of the save and its failure. The late failure must not
    // raise the mark again, as it would then count for whoever plays next.
    StoreProxy.instance.restartGame();
    await late;
    expect(mark.willSave).toBe(false);
});

test("a save whose reply brings a new day holds the day before", async () => {
    const game = await online();
    await register("zhaoyun1", "赵云");
    // Sets the client's clock to the first day, so that the reply from the 11th is seen as a
    // change of day.
    TimeProxy.instance.saveStamp(game.now);
    MarkProxy.instance.addValue(Counter.ENERGY_PURCHASES, 2);
    // One o'clock at night on the next day.
    game.now = at(1, 11);
    await StoreProxy.instance.saveAwait();
    // The reply has already reset the counter, but the document was written before it came. The
    // stored text therefore still has the 2 purchases, as `3&2|`.
    expect(MarkProxy.instance.getValue(Counter.ENERGY_PURCHASES)).toBe(0);
    expect(JSON.parse((await reload("zhaoyun1"))!).mark).toContain("3&2|");
});

test("time away is credited at the next login", async () => {
    const game = await online();
    await register("machao-1", "马超");
    LordProxy.instance.curEnergy.setv(10);
    await StoreProxy.instance.saveAwait();
    game.now += 3600_000;
    StoreProxy.instance.loadData = (await reload("machao-1"))!;
    TimeProxy.instance.checkOffline();
    // An hour away brings 12 energy, on average one for every five minutes: 10 becomes 22.
    expect(LordProxy.instance.curEnergy.v).toBe(10 + 12);
    // The 3,600,000 ms added to the clock arrive as 3600, so the countdown is kept in seconds.
    expect(TimeProxy.instance.getVO(Countdown.DUEL_RIVALS)!.cur.v).toBe(3600);
    // The stamp has to move up to now, or the same hour could be credited again.
    expect(TimeProxy.instance.record.stamp).toBe(game.now);
});

test("a document without its lord is refused before anything is touched", async () => {
    const { said } = await offline();
    StoreProxy.instance.store.token = "old";
    const request = new Store_Login_Req();
    const heard = vi.fn();
    request.initCallback(heard);
    // The document is valid JSON with a uid and goods, but has no `lord` section.
    const store = { data: '{"uid":1,"good":"1001&5&0"}', nickname: "?" } as StoreRecord;
    // The reply itself reports success with code 0, so the refusal can come only from looking into
    // the document. It must come before the new token is taken over.
    await request.decodeData({ code: 0, content: { mail: [], token: "new", store, union_id: 0 }, timestamp: 1 });
    expect(heard).not.toHaveBeenCalled();
    expect(said.at(-1)).toContain("存档数据异常");
    expect(StoreProxy.instance.store.token).toBe("old");
});

test("a page that has taken an older game's place says so once", () => {
    const kept = new Map([["RENEWED", "old.js"]]);
    const page = (build: string) => vi.stubGlobal("document", { querySelector: () => ({ getAttribute: () => build }) });
    vi.stubGlobal("sessionStorage", { getItem: (key: string) => kept.get(key) ?? null, removeItem: (key: string) => kept.delete(key) });
    // `stubGlobal` returns `vi`, which is truthy, so `isRenewed` runs for each build. With
    // `old.js` kept, the same build gives false and must leave the entry; `new.js` differs and
    // gives true; the third call finds nothing kept any more and gives false.
    const told = ["old.js", "new.js", "new.js"].map(build => page(build) && isRenewed());
    expect(told).toEqual([false, true, false]);
});

// The open page runs `a.js` and began with `list?1`. A difference in either one is enough for a
// reload, while an empty answer says nothing about a newer game and must leave the page alone.
test.each([
    { has: "the same game", answer: "a.js list?1", reloads: 0 },
    { has: "other pictures", answer: "a.js list?2", reloads: 1 },
    { has: "other code", answer: "b.js list?1", reloads: 1 },
    { has: "no answer", answer: "", reloads: 0 },
])("a page reloads $reloads times when the server has $has", async ({ answer, reloads }) => {
    vi.stubGlobal("document", { querySelector: () => ({ getAttribute: () => "a.js" }) });
    vi.stubGlobal("begun", { "list?1": null });
    // Nothing is remembered from an earlier renewal, so that cannot hold back the reload.
    vi.stubGlobal("sessionStorage", { getItem: () => null, setItem: () => {} });
    vi.stubGlobal("fetch", async () => new Response(answer));
    const reload = vi.fn();
    vi.stubGlobal("location", { pathname: "/", reload });
    await renewPage();
    expect(reload).toHaveBeenCalledTimes(reloads);
});

test("the remembered login never shows the password", async () => {
    const { stored } = await offline();
    const { cache } = StoreProxy.instance;
    cache.account = new AccountVO({ channel: 0, age: 18, username: "liubei-1", password: "secret-1", uid: 7, access_lv: 0 });
    // Two saves at once must still leave one entry that can be read back.
    await Promise.all([cache.saveLogin(), cache.saveLogin()]);
    expect(stored.get("KEY_LOGIN")).not.toContain("secret-1");
    const { password, username } = JSON.parse(stored.get("KEY_LOGIN")!);
    // `older-1` was never protected and comes back unchanged, so logins remembered as plain text
    // still work.
    expect([username, await revealCredential(password), await revealCredential("older-1")]).toEqual(["liubei-1", "secret-1", "older-1"]);
});
