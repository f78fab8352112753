/*
 * Follows a lord without a guild as he applies to one, is taken in and put out again, and founds
 * his own. HttpProxy's send is wrapped before each test so that the routes are noted in asked
 * while the requests still go out. A test empties asked right before the step whose traffic it
 * checks, then compares it with the windows and the goods.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { Good } from "../../../src/config/ids/Good";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { SceneParam } from "../../../src/core/scene/SceneParam";
import type { TextInput } from "../../../src/engine/TextInput";
import type { HomePanel } from "../../../src/home/HomePanel";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { UnionProxy } from "../../../src/model/union/UnionProxy";
import { HttpProxy } from "../../../src/net/HttpProxy";
import { learn } from "../../../src/net/store/learn";
import { UnionJoinItem } from "../../../src/social/union/UnionJoinItem";
import type { Game } from "../../play";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";
import { items, press, tapIn } from "../../worlds/window";
import { begin, openGame, pressFor } from "./guild";

const PREMIUM = 1001;
const PRICE = 888;
let game: Game;
let asked: string[];

beforeAll(async () => {
    game = await openGame("刘备");
});
beforeEach(() => {
    asked = [];
    // The real method is taken before the spy replaces it; looked up later, it would be the
    // wrapper calling itself.
    const send = HttpProxy.prototype.send;
    // A plain function is needed here, as an arrow function would not receive the calling proxy as
    // this.
    vi.spyOn(HttpProxy.prototype, "send").mockImplementation(function (this: HttpProxy, ...args) {
        asked.push(args[0].route);
        send.apply(this, args);
    });
});
// Restoring the spy also matters for the next beforeEach, which would otherwise take the wrapper
// for the real send.
afterEach(() => {
    vi.restoreAllMocks();
    game.browser.broken = null;
});
afterAll(() => game.close());

/**
 * The town is entered with an order to show the guild module, so the list opens by itself. The
 * premium goods default to 0, enough for the tests that buy nothing.
 */
const openList = async (premium = 0): Promise<void> => {
    begin(30, { [PREMIUM]: premium });
    await enterTown(game, { type: SceneParam.SHOW_MODULE, data: "btnUnion" });
    await game.until(() => game.shows("UNION_JOIN_UI"), "the guilds");
    game.run(300);
};
/**
 * A row counts as applied only when its tip is shown and its button is gone; one without the other
 * gives false.
 */
const applied = (): boolean[] => items(game, UnionJoinItem).map(({ groupTip, btnJoin }) => groupTip.visible && !btnJoin.visible);

test("a lord asks to join a guild of the list, or one whose number he knows", async () => {
    await openList();
    expect([applied(), game.find("btnRand")]).toEqual([[false, false, false], null]);
    tapIn(game, items(game, UnionJoinItem)[1].btnJoin);
    await game.until(() => game.shows("CONFIRM_UI"), "the answer");
    game.run(300);
    press(game, "btnOK");
    expect(applied()).toEqual([false, true, false]);

    await pressFor(game, "btnSearch", "UNION_SEARCH_UI");
    const other = items(game, UnionJoinItem)[0].data.unionID;
    // The number is typed with a character behind it that is not a digit.
    game.type("txtInput", `${other}团`);
    await pressFor(game, "btnOK", "CONFIRM_UI");
    press(game, "btnOK");
    expect((game.find("txtInput") as TextInput).text).toBe("");
    // Two windows are open, the search and the list beneath it, so two closes are needed.
    press(game, "btnClose");
    press(game, "btnClose");

    asked = [];
    (Reflect.get(SceneManager.instance.cur!, "panel") as HomePanel).showModule("btnUnion");
    await game.until(() => game.shows("UNION_JOIN_UI"), "the guilds again");
    // Opening again sends union_enter alone: the list already fetched is used once more and keeps
    // its mark.
    expect([asked, applied()]).toEqual([["union_enter"], [false, true, false]]);
});

test("the list closes when a guild takes the lord in, and is asked for anew when it has put him out", async () => {
    await openList();
    // The client learns of the guild as news, without a tap, so time has to run for the window to
    // close.
    learn({ union: 7 });
    game.run(1000);
    expect([game.shows("UNION_JOIN_UI"), UnionProxy.instance.curID]).toEqual([false, 7]);
    learn({ union: 0 });
    game.run(1000);
    press(game, "btnOK");
    asked = [];
    (Reflect.get(SceneManager.instance.cur!, "panel") as HomePanel).showModule("btnUnion");
    await game.until(() => game.shows("UNION_JOIN_UI"), "the guilds again");
    // Unlike a plain reopening, coming back after a guild also fetches the list again.
    expect(asked).toEqual(["union_enter", "union_getlist"]);
});

test("a guild is paid for when it stands, and then it is entered", async () => {
    // The lord starts with 887, one short of the price.
    await openList(PRICE - 1);
    // Returns the routes sent by this one attempt. Where no request is expected, wait is true at
    // once, and the 2500 ms that follow still give a stray one time to appear.
    const submit = async (name: string, wait: () => boolean): Promise<string[]> => {
        asked = [];
        game.type("txtInput", name);
        game.tap("btnOK");
        await game.until(wait, "the answer");
        game.run(2500);
        return asked;
    };
    await pressFor(game, "btnCreate", "UNION_CREATE_UI");
    expect(await submit("   ", () => true)).toEqual([]);
    expect(await submit("桃园", () => true)).toEqual([]);
    GoodProxy.instance.addItem(Good.INGOT, 1, false);

    // The founding request fails outright. The client then asks union_enter whether the guild
    // stands, finds none and leaves the 888 untouched.
    game.browser.broken = /union_create/;
    await submit("桃园", () => asked.at(-1) === "union_enter" && !HttpProxy.instance.isBusy);
    expect(GoodProxy.instance.getNum(Good.INGOT)).toBe(PRICE);

    // The guild was founded, but the reply is lost.
    game.browser.broken = null;
    const { fetch } = game.browser;
    // The request really reaches the server before the error is thrown, so the two sides disagree
    // about the outcome.
    game.browser.fetch = async (url, options) => {
        const reply = await fetch.call(game.browser, url, options);
        if (url.endsWith("union_create")) throw new TypeError("lost");
        return reply;
    };
    await submit("桃园", () => game.shows("CONFIRM_UI"));
    // Here union_enter reports the guild, so the 888 are taken and savestore sends the reduced
    // stock.
    expect([GoodProxy.instance.getNum(Good.INGOT), asked.slice(-2)]).toEqual([0, ["union_enter", "savestore"]]);
    // Checking once more must not charge for the same guild again.
    await UnionProxy.instance.checkEnter();
    expect(GoodProxy.instance.getNum(Good.INGOT)).toBe(0);
    await pressFor(game, "btnOK", "UNION_UI");
    expect(textOf(game, "txtName")).toBe("桃园");
});
