/*
 * Buys in each part of the mall with sandbox payments and compares goods, buttons and red dots
 * before and after. One game serves all tests, but beforeEach gives each of them an empty store
 * and a new entry into the town, so purchases do not carry over. Most tests open a tab with
 * openMall, pay through the helper from buyer.ts and read the items again from the screen. The
 * last two follow which windows are left when the mall closes.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { CommonText } from "../../src/config/CommonText";
import { ConfigGame } from "../../src/config/ConfigGame";
import { Counter } from "../../src/config/ids/Counter";
import { Good } from "../../src/config/ids/Good";
import { Reward } from "../../src/config/ids/Reward";
import { Lang } from "../../src/config/Lang";
import { MallDaypayItem } from "../../src/login/pay/MallDaypayItem";
import { MallGrowItem } from "../../src/login/pay/MallGrowItem";
import { MallLimitItem } from "../../src/login/pay/MallLimitItem";
import { MallPayItem } from "../../src/login/pay/MallPayItem";
import { MallText } from "../../src/login/pay/MallText";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { IndentProxy } from "../../src/model/pay/IndentProxy";
import { MallDaypayProxy } from "../../src/model/pay/MallDaypayProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import type { Game } from "../play";
import { own } from "../worlds/goods";
import { enterTown } from "../worlds/town";
import { tapMask, textOf } from "../worlds/uiGame";
import { items, nextDay, openWindow, passRewards, press, tapIn } from "../worlds/window";
import { closeBuyer, openBuyer, pay } from "./buyer";

let game: Game;

beforeAll(async () => {
    game = await openBuyer("buyer-02", "卓王孙");
});
afterAll(() => closeBuyer(game));

beforeEach(async () => {
    // Starts the player afresh but hands the token on to the new store, so the game goes on with
    // the session it already has.
    StoreProxy.instance.startNew();
    const { store } = StoreProxy.instance;
    store.initilize({ token: store.token }, null);
    HellProxy.instance.cur.setv(40);
    await enterTown(game);
    game.run(100);
});

async function openMall(tab = 0): Promise<void> {
    await openWindow(game, "btnMall", "MALL_UI");
    // Tab 0 is the one the mall opens with, so it needs no press.
    if (tab) press(game, `btnTab${tab}`);
}

/**
 * Keeps the order of the names given, so results can be compared with a literal list.
 */
const shown = (...names: string[]): string[] => names.filter(name => game.shows(name));

test.each(["Month", "Year"])("a card (%s) brings its present once a day", async card => {
    await openMall();
    // The three faces of a card: to be bought, present ready, present taken. Just one of them may
    // be visible at a time, and the dot goes with the second.
    const parts = [`btnBuy${card}`, `btnGet${card}`, `imgTip${card}`];
    expect(shown(...parts, "imgDotSub")).toEqual([parts[0]]);
    await pay(game, game.find(parts[0])!);
    expect(shown(...parts, "imgDotSub")).toEqual([parts[1], "imgDotSub"]);
    const before = own(Good.INGOT);
    press(game, parts[1]);
    // The present is read from the config, so the test holds for other amounts too.
    const [present] = ConfigGame.instance.getReward(card === "Month" ? Reward.MONTH_CARD : Reward.FOREVER_CARD)!;
    expect([own(Good.INGOT) - before, shown(...parts, "imgDotSub")]).toEqual([present.amount, [parts[2]]]);
    passRewards(game);
    nextDay();
    // Leaving the tab and coming back makes the page show the new day, on which the present is
    // ready again.
    game.tap("btnTab1");
    game.tap("btnTab0");
    expect(shown(...parts)).toEqual([parts[1]]);
});

test("the growth fund pays for areas, also for those won before it was bought", async () => {
    // The areas are won before the fund is bought, which is the case that must still pay out.
    for (const mission of MissionProxy.instance.collectList(1)) mission.status.setv(1);
    await openMall(1);
    // A function, so that each use looks at the item now on the screen and not at one from before
    // a refresh.
    const step = (): MallGrowItem => items(game, MallGrowItem)[0];
    // Without the fund the tap only brings a message, and the step must not be marked as taken.
    tapIn(game, step().btnGet, 100);
    expect([textOf(game, "txt"), step().data.hasGet]).toEqual([Lang.load(MallText.BUY_GROW_FIRST), false]);
    game.run(3000);
    await pay(game, game.find("btnBuy")!);
    expect(shown("btnBuy", "groupTip", "imgDotGrow")).toEqual(["groupTip", "imgDotGrow"]);
    const before = own(Good.INGOT);
    tapIn(game, step().btnGet);
    expect([own(Good.INGOT) - before, step().btnGet.visible, shown("imgDotGrow")]).toEqual([step().data.baseInfo.rewardNum, false, []]);
    passRewards(game);
    // The areas won above are enough for the first step only, so the second offers no button even
    // though the fund is bought.
    expect(items(game, MallGrowItem)[1].btnGet.visible).toBe(false);
});

test("a pack is sold as often as its limit says", async () => {
    await openMall(2);
    const pack = (): MallLimitItem => items(game, MallLimitItem)[1];
    const { limitNum } = pack().data.baseInfo;
    // With a limit of 3 the button reads 3/3, 2/3 and 1/3 before each purchase; after the last one
    // it gives way to groupBuy.
    for (let left = limitNum; left > 0; left--) {
        expect(pack().btnBuy.text).toBe(`${left}/${limitNum}${Lang.load(CommonText.BUY)}`);
        await pay(game, pack().btnBuy);
    }
    expect([pack().btnBuy.visible, pack().groupBuy.visible]).toEqual([false, true]);
    press(game, "btnTab1");
    expect(items(game, MallLimitItem).map(({ data }) => data)).toEqual(IndentProxy.instance.cheap.getList(2));
});

test("what was paid today opens gifts, each to be taken once", async () => {
    const [first, second, third] = MallDaypayProxy.instance.list;
    // Raises the day's payments to exactly what the second gift needs. That opens the first two,
    // while the third stays out of reach.
    MarkProxy.instance.addValue(Counter.PAID, second.baseInfo.needNum);
    await openMall(3);
    expect(items(game, MallDaypayItem).map(({ btnGet }) => btnGet.visible)).toEqual([true, true, false]);
    expect(shown("imgDotPay")).toEqual(["imgDotPay"]);
    for (const { baseInfo } of [first, second]) {
        const [{ id, amount }] = baseInfo.rewardArr;
        const before = own(id);
        // The item is found by its config and not by its position, which may change once a gift
        // has been taken.
        tapIn(game, items(game, MallDaypayItem).find(({ data }) => data.baseInfo === baseInfo)!.btnGet);
        expect(own(id) - before).toBe(amount);
        passRewards(game);
    }
    // The dot goes out although the third gift is not taken, because it is not open yet.
    expect([first.hasGet, second.hasGet, third.hasGet, shown("imgDotPay")]).toEqual([true, true, false, []]);
});

test("top-ups double until the week's are used up", async () => {
    const doubled = MarkProxy.instance.getVO(Counter.DOUBLED_TOP_UPS)!;
    // Leaves one doubled top-up for this week, so the first payment below uses it up and the
    // second counts once.
    doubled.cur.setv(doubled.maxNum - 1);
    await openMall(4);
    const tile = (): MallPayItem => items(game, MallPayItem)[0];
    const { amount } = tile().data.rewardArr![0];
    for (const times of [2, 1]) {
        // For an amount of 100 the first round shows 200 with the extra label and one txtDouble,
        // the second shows 100 with neither.
        expect([tile().txtReward.text, tile().txtExtra.visible, shown("txtDouble").length]).toEqual([
            `${amount * times}`,
            times > 1,
            times - 1,
        ]);
        const before = own(Good.INGOT);
        await pay(game, tile());
        expect(own(Good.INGOT) - before).toBe(amount * times);
    }
});

test("the mall opens at its first tab again, and the town comes back after it", async () => {
    await openMall(4);
    // The town is hidden while the mall is open, and has to return when it closes.
    expect(game.shows("HomeUI")).toBe(false);
    game.tap("btnIndent");
    await game.until(() => game.shows("INDENT_PROCESS_UI"), "the orders");
    game.run(500);
    // A tap beside the orders closes just that window; the mall under it is closed by its own
    // button.
    tapMask(game);
    press(game, "btnClose");
    expect(shown("MALL_UI", "MALL_PAY_UI", "HomeUI")).toEqual(["HomeUI"]);
    await openMall();
    // The mall was left on the pay tab, so seeing the cards proves that the tab is not remembered.
    expect(shown("MALL_CARD_UI", "MALL_PAY_UI")).toEqual(["MALL_CARD_UI"]);
    press(game, "btnClose");
});

test("a window that gives way to the mall leaves the town behind it", async () => {
    await openWindow(game, "btnVip", "VIP_UI");
    game.tap("btnPay");
    await game.until(() => game.shows("MALL_UI"), "the mall");
    game.run(500);
    // The VIP window closes in favour of the mall, and the town stays hidden behind the mall.
    expect(shown("VIP_UI", "HomeUI")).toEqual([]);
    press(game, "btnClose");
    // Closing the mall uncovers the town and does not bring the VIP window back.
    expect(shown("MALL_UI", "VIP_UI", "HomeUI")).toEqual(["HomeUI"]);
});
