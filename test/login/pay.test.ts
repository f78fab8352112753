/*
 * Follows an order from the tap to the grant on the different hosts: the native shell with its
 * choices, a channel's SDK, a web page with an SDK and a plain page that sells nothing. Each test
 * starts its own game through open, which sets the globals first. The recurring check is that the
 * callback, the ingots in stock and the orders still pending on the server agree. Failures are
 * made by replacing fetch, by breaking addresses or by a shell that refuses.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Counter } from "../../src/config/ids/Counter";
import { Good } from "../../src/config/ids/Good";
import { ProductKind } from "../../src/config/ids/Product";
import { Lang } from "../../src/config/Lang";
import type { IndentInforVO } from "../../src/config/pay/IndentInforVO";
import { ConstData } from "../../src/core/ConstData";
import { IndentProcessPanel } from "../../src/login/pay/IndentProcessPanel";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { IndentProxy } from "../../src/model/pay/IndentProxy";
import { Alipay_Confirm_Order_Req } from "../../src/net/req/pay/Alipay_Confirm_Order_Req";
import { Alipay_Create_Order_Req } from "../../src/net/req/pay/Alipay_Create_Order_Req";
import { Indent_Confirm_Req } from "../../src/net/req/pay/Indent_Confirm_Req";
import { Indent_Get_Process_Req } from "../../src/net/req/pay/Indent_Get_Process_Req";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { PlatformText } from "../../src/platform/PlatformText";
import { platform } from "../../src/platform/platform";
import { openSdk, openShell } from "../../src/platform/standIns";
import { type Game, play } from "../play";
import { answer, register } from "../worlds/online";
import { read } from "./read";

let game: Game;

afterEach(() => {
    game.close();
    ConstData.PLATFORM = ConstData.WEB_CHANNEL = 0;
    vi.unstubAllGlobals();
});

/** The game on this host, past the login. */
async function open(kind: number, channel = 0): Promise<void> {
    Object.assign(ConstData, { PLATFORM: kind, WEB_CHANNEL: channel });
    vi.stubGlobal("document", { addEventListener: () => {}, querySelector: () => null });
    // The shell, the SDK and the document have to exist before play starts the game on them.
    openShell();
    openSdk();
    game = await play({ payment: "sandbox" });
    await game.until(() => game.shows("NOTICE_UI"), "the title");
    game.tap("btnClose");
    await settled(register("payer-01", "糜竺"));
}

/** Runs the frames that a request needs. */
async function settled<T>(answer: Promise<T>): Promise<T> {
    let done = false;
    // finally also fires for a failed request, so the wait ends and the return below hands the
    // error to the caller.
    void answer.finally(() => {
        done = true;
    });
    await game.until(() => done, "the server");
    return answer;
}

const topUp = (): IndentInforVO => IndentProxy.instance.getInfoList(ProductKind.TOP_UP)[0];

/** Buys the first top-up; the returned function tells how often the callback was called. */
function buy(): () => number {
    let told = 0;
    platform.pay(topUp(), () => told++);
    return () => told;
}

/** How often the first top-up was granted; the first of a week counts twice. */
const grants = (): number => GoodProxy.instance.getNum(Good.INGOT) / (2 * topUp().rewardArr![0].amount);

async function confirm(): Promise<void> {
    // The host decides which of the two windows asks, but both are answered by btnOK.
    await game.until(() => game.shows("CONFIRM_UI") || game.shows("PROMPT_UI"), "a message");
    game.run(200);
    game.tap("btnOK");
}

/**
 * The first part of the reply is the list of open orders; zero means that each one has been
 * closed.
 */
const pending = async (): Promise<number> => (await settled(answer(new Indent_Get_Process_Req())))[0].length;

// choice is the button for the way of paying, where the host offers one; asks marks the ways that
// want an OK as well.
test.each([
    { way: "Alipay", kind: 1, choice: "btnAlipay" },
    { way: "WeChat", kind: 1, choice: "btnWxpay", asks: true },
    { way: "the SDK of channel 200", kind: 1, channel: 200 },
    { way: "the SDK of a web page", kind: 2, asks: true },
])("a payment through $way is granted once", async ({ kind, channel, choice, asks }) => {
    await open(kind, channel);
    const told = buy();
    game.run(200);
    if (choice) game.tap(choice);
    if (asks) await confirm();
    await game.until(() => told() > 0, "the grant");
    // One callback, one grant and no open order. A second grant would show as 2, because grants
    // divides the stock by the doubled amount.
    expect([told(), grants(), await pending()]).toEqual([1, 1, 0]);
    // counted for the rewards of the day's payments
    expect(MarkProxy.instance.getValue(Counter.PAID)).toBe(topUp().price);
});

test("a lost reply is asked for again, and an order that no save has closed grants nothing more", async () => {
    await open(1, 200);
    const { browser } = game;
    // Bound to the browser, since it is called below without its object.
    const send = browser.fetch.bind(browser);
    let lost = false;
    // The first confirmation does reach the server, and only its reply is thrown away. So the
    // server has already dealt with the order when the game asks again. All other requests, and
    // later confirmations, pass unchanged.
    browser.fetch = async (url, options) => {
        const reply = await send(url, options);
        if (lost || !url.endsWith("indent_confirm")) return reply;
        lost = true;
        // fetch reports a broken connection as a TypeError, so the game sees an ordinary network
        // error.
        throw new TypeError("lost");
    };
    const told = buy();
    await game.until(() => lost, "the first answer");
    // Saves fail from before the retry on, so the goods are granted in the game while the order
    // stays held in the store.
    browser.broken = /savestore/;
    // Answers the message about the lost reply, which sends the confirmation again.
    await confirm();
    await game.until(() => grants() > 0, "the grant");
    await game.until(() => game.shows("CONFIRM_UI"), "the lost save");
    browser.broken = null;
    // Takes the order out of the first held entry, to confirm it once more past the game's own
    // payment code.
    const [[, order]] = StoreProxy.instance.store.held;
    // The extra confirmation must change nothing: still one grant and one callback, and no order
    // left open.
    await settled(answer(new Indent_Confirm_Req(), order));
    expect([grants(), await pending(), told()]).toEqual([1, 0, 1]);
});

test.each([
    { way: "Alipay", channel: 0, choice: "btnAlipay", answer: { status: "6001" }, says: "6001" },
    { way: "channel 200", channel: 200, answer: { code: 1, msg: "余额不足" }, says: "余额不足" },
])("what $way refuses is not granted, and the game goes on", async ({ channel, choice, answer, says }) => {
    await open(1, channel);
    // Set after open, so the start still uses the normal shell. From here on each message is
    // answered at once with the refusal, under the message's own type.
    vi.stubGlobal("sendToNative", (text: string) => {
        const shell = globalThis as unknown as Record<string, (answer: string) => void>;
        shell[JSON.parse(text).type](JSON.stringify(answer));
    });
    const told = buy();
    game.run(200);
    if (choice) game.tap(choice);
    await game.until(() => game.shows("CONFIRM_UI"), "the refusal");
    expect(read(game)).toContain(says);
    await confirm();
    // The message is gone after the OK, with no callback and no grant.
    expect([game.shows("CONFIRM_UI"), told(), grants()]).toEqual([false, 0, 0]);
});

test("an order that was paid but never arrived can be fetched", async () => {
    await open(2);
    // Order and payment go straight to the server and not through platform.pay, so the game itself
    // has heard nothing of them.
    const [order] = await settled(answer(new Alipay_Create_Order_Req(), topUp().id));
    await settled(answer(new Alipay_Confirm_Order_Req(), order));
    // refreshCur is all that the panel is given of the mall here; the mock counts how often it is
    // called.
    const mall = { refreshCur: vi.fn() };
    const panel = new IndentProcessPanel(mall);
    panel.initilize();
    await game.until(() => game.shows("groupTitle"), "the orders");
    expect(read(game)).toContain(topUp().name);
    game.run(200);
    game.tap("btnSend");
    await game.until(() => game.shows("groupNone"), "the grant");
    // The grant comes once and the mall behind the panel is refreshed once.
    expect([grants(), mall.refreshCur.mock.calls.length]).toEqual([1, 1]);
});

test("the plain web page says that it sells nothing", async () => {
    await open(0);
    buy();
    game.run(100);
    expect(read(game)).toContain(Lang.load(PlatformText.PAY_CLOSED));
});
