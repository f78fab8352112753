/*
 * Buys and claims the paid offers of the town with one account that stays open for all tests.
 * Before each test the store starts anew with the same progress in the tower, and the town is
 * entered again. Some tests go through a purchase with pay; others write the paid sum into the
 * store to reach that state without one. The results are read in two places: in the proxies, for
 * what the player owns, and on the screen, for which windows and buttons are left.
 */
import type { Container } from "pixi.js";
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Counter } from "../../../src/config/ids/Counter";
import { Good } from "../../../src/config/ids/Good";
import { Hero } from "../../../src/config/ids/Hero";
import { Reward } from "../../../src/config/ids/Reward";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { ActivityPartyItem } from "../../../src/home/activity/ActivityPartyItem";
import { HellGrowItem } from "../../../src/home/activity/HellGrowItem";
import type { HomeActivityBtn } from "../../../src/home/activity/HomeActivityBtn";
import { PayFirstBtn } from "../../../src/home/activity/PayFirstBtn";
import { PayFreshBtn } from "../../../src/home/activity/PayFreshBtn";
import { PayFreshItem } from "../../../src/home/activity/PayFreshItem";
import { PayRewardItem } from "../../../src/home/activity/PayRewardItem";
import { TimeboxBtn } from "../../../src/home/activity/TimeboxBtn";
import { ActivityProxy } from "../../../src/model/activity/ActivityProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { IndentProxy } from "../../../src/model/pay/IndentProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { closeBuyer, openBuyer, pay } from "../../login/buyer";
import type { Game } from "../../play";
import { own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { tapMask, textOf } from "../../worlds/uiGame";
import { items, nextDay, passRewards, press, tapIn } from "../../worlds/window";
import { activity, column, openActivity } from "./column";

let game: Game;

beforeAll(async () => {
    game = await openBuyer("buyer-01", "糜竺");
});
afterAll(() => closeBuyer(game));

// The order matters: a new store first, then the progress in it, then the town that is built from
// both.
beforeEach(async () => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(40);
    await enterTown(game);
    game.run(100);
});

const has = (type: new () => HomeActivityBtn): boolean => column(game).some(button => button instanceof type);
const part = (name: string): Container => game.find(name)!;

test("the first purchase brings a hero and his presents at once; he speaks before they are shown", async () => {
    await openActivity(game, button => button instanceof PayFirstBtn, "PAY_FIRST_UI");
    expect([game.find("btnGet"), game.find("btnMall") !== null]).toEqual([null, true]);
    // The paid sum is written straight into the store, so the open window learns of it through the
    // event that follows.
    StoreProxy.instance.store.curPay.setv(6);
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    const gift = ConfigGame.instance.getReward(Reward.FIRST_PAY_GIFT)!;
    press(game, "btnGet");
    // Hero and goods are there before the dialog is closed, so leaving the game at this point
    // would cost the player nothing of what was shown later.
    expect([HeroProxy.instance.getStarNum(607), own(gift[1].id)]).toEqual([3, gift[1].amount]);
    expect([game.shows("DIALOG_UI"), has(PayFirstBtn)]).toEqual([true, false]);
    tapMask(game);
    game.run(100);
    // The amount is the same as before the dialog was closed: showing the presents does not give
    // them a second time.
    expect([own(gift[1].id), game.shows("DIALOG_UI")]).toEqual([gift[1].amount, false]);
    passRewards(game);
    expect(game.shows("HomeUI")).toBe(true);
});

// One star is raised to the three that the present brings. Four stars are more than that, so they
// stay, and 50 tokens come in their place.
test.each([
    { star: 1, after: 3, extra: 0 },
    { star: 4, after: 4, extra: 50 },
])("who has the hero with $star stars has him with $after afterwards", async ({ star, after, extra }) => {
    HeroProxy.instance.addEmploy(Hero.ZHAO_YUN, star);
    // Here the sum is set before the window opens, so no event is needed to refresh it.
    StoreProxy.instance.store.curPay.setv(6);
    await openActivity(game, button => button instanceof PayFirstBtn, "PAY_FIRST_UI");
    press(game, "btnGet");
    expect([HeroProxy.instance.getStarNum(607), own(Good.ZHAO_YUN_TOKEN), game.shows("DIALOG_UI")]).toEqual([after, extra, extra === 0]);
    // The hero speaks only when he comes with no tokens in his place; otherwise there is no dialog
    // whose mask could be tapped.
    if (!extra) tapMask(game);
    game.run(100);
    passRewards(game);
});

test("a newcomer buys each pack once; with the last one its button goes", async () => {
    await openActivity(game, button => button instanceof PayFreshBtn, "PAY_FRESH_UI");
    const { list } = IndentProxy.instance.fresh;
    // All packs but the first two are marked as bought, so that the second purchase below is the
    // one that completes the offer.
    for (const { status } of list.slice(2)) status.setv(1);
    for (const pack of list.slice(0, 2)) {
        expect(pack.isFinish).toBe(false);
        const before = own(Good.INGOT);
        // The item is looked up by its pack in each round, as its place among the items may have
        // changed since the last purchase.
        await pay(game, items(game, PayFreshItem).find(({ data }) => data === pack)!.btnBuy);
        expect([pack.isFinish, own(Good.INGOT) - before]).toEqual([true, pack.baseInfo.rewardArr![0].amount]);
    }
    // The last purchase closes the window by itself and leaves the player in the town without the
    // button.
    expect([game.shows("PAY_FRESH_UI"), has(PayFreshBtn), game.shows("HomeUI")]).toEqual([false, false, true]);
});

test("the offer of the hour goes when it is bought, and the next one waits", async () => {
    MarkProxy.instance.addValue(Counter.FIRST_PAY_GIFT);
    // The counter is set after the town was entered, so it is entered once more to build the
    // column with it.
    await enterTown(game);
    const { timebox } = IndentProxy.instance;
    // The offer has to be kept before the purchase, because curInfo points to the next one
    // afterwards.
    const first = timebox.curInfo!;
    await openActivity(game, button => button instanceof TimeboxBtn, "PAY_TIMEBOX_UI");
    expect(textOf(game, "txtName")).toBe(`${first.name}！`);
    await pay(game, part("btnBuy"));
    expect([game.shows("PAY_TIMEBOX_UI"), has(TimeboxBtn), game.shows("HomeUI")]).toEqual([false, false, true]);
    // The next offer is already chosen, with an id one higher, but the cooldown keeps its button
    // out of the column.
    expect([timebox.isCooldown, timebox.curInfo!.id]).toEqual([true, first.id + 1]);
    // This clock belongs to a singleton that outlives the test, so it is stopped here and does not
    // run on into the next ones.
    TimeProxy.instance.timebox.stop();
});

test("a pack of the fair opens one more day, once a day; the free present is for all packs", async () => {
    await openActivity(game, activity(5), "ACTIVITY_PARTY_UI");
    const [pack] = ActivityProxy.instance.party.list;
    await pay(game, part("btnBuy"));
    // One purchase opens one day: the first item can be claimed, the second cannot, and the pack
    // cannot be bought again today.
    expect([
        game.find("btnBuy"),
        items(game, ActivityPartyItem)
            .map(({ btnGet }) => btnGet.visible)
            .slice(0, 2),
    ]).toEqual([null, [true, false]]);
    tapIn(game, items(game, ActivityPartyItem)[0].btnGet);
    expect(pack.getStatus.v).toBe(1);
    passRewards(game);
    press(game, "btnFree");
    passRewards(game);
    game.tap("btnTab1");
    game.run(100);
    // The second pack has not been bought and can still be, but its free present is gone, as it
    // was taken under the first one.
    expect([game.find("btnFree"), game.find("btnBuy") !== null]).toEqual([null, true]);
    nextDay();
    game.tap("btnTab0");
    // A new day brings back the free present and the purchase. The pack still stands at day 1, so
    // days are opened by buying and not by waiting.
    expect([game.find("btnFree") !== null, game.find("btnBuy") !== null, pack.curDay.v]).toEqual([true, true, 1]);
});

test("the pass of the tower pays for floors, and only who has it", async () => {
    await openActivity(game, activity(6), "ACTIVITY_HELL_GROW_UI");
    const [first] = items(game, HellGrowItem);
    // The short wait keeps the refusal on the screen for the check; the long run after it lets it
    // disappear before the purchase.
    tapIn(game, first.btnGet, 100);
    expect([textOf(game, "txt"), first.data.hasGet]).toEqual(["购买魔界战令后方可领取奖励！", false]);
    game.run(3000);
    await pay(game, part("btnBuy"));
    // Read after the payment, so that bars which the purchase itself might bring are not taken for
    // the reward of the floor.
    const before = own(Good.INGOT);
    tapIn(game, items(game, HellGrowItem)[0].btnGet);
    expect([own(Good.INGOT) - before, game.find("btnBuy")]).toEqual([first.data.baseInfo.reward.v, null]);
    passRewards(game);
});

test("the server knows what was paid, and that opens steps", async () => {
    await openActivity(game, activity(2), "PAY_REWARD_UI");
    const { list, curNum } = ActivityProxy.instance.pay;
    const reached = list.filter(({ baseInfo }) => baseInfo.needNum <= curNum.v);
    // Nothing is bought in this test and the store has just been started anew, so the sum cannot
    // stem from a purchase made here.
    expect(curNum.v).toBeGreaterThan(6);
    expect(reached.length).toBeGreaterThan(0);
    tapIn(game, items(game, PayRewardItem)[0].btnGet);
    // Exactly the first step is claimed, even if the sum has reached several, and it keeps its
    // place at the head of the list.
    expect(list.map(({ hasGet }) => hasGet)).toEqual(list.map((_, i) => i === 0));
    passRewards(game);
});
