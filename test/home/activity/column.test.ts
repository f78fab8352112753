/*
 * Plays through the activity column of the town: which buttons it shows, how they move up, and
 * what the windows behind them give. Each test calls visit, which starts a new store, sets the
 * progress in the tower and enters the town. After that it acts through taps and reads the results
 * from the proxies, which are singletons shared with the game. Time passes through game.run, so a
 * short run after a tap keeps a passing message readable, and a long one lets it go.
 */
import type { Container } from "pixi.js";
import { expect, test, vi } from "vitest";
import { DefineData } from "../../../src/config/DefineData";
import { Counter } from "../../../src/config/ids/Counter";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { Image } from "../../../src/engine/Image";
import type { ActivitySevenBtn } from "../../../src/home/activity/ActivitySevenBtn";
import { ActivityText } from "../../../src/home/activity/ActivityText";
import { GridBoxItem } from "../../../src/home/activity/GridBoxItem";
import type { OnlineRewardBtn } from "../../../src/home/activity/OnlineRewardBtn";
import { SevenItem } from "../../../src/home/activity/SevenItem";
import { ActivityProxy } from "../../../src/model/activity/ActivityProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { OnlineProxy } from "../../../src/model/option/OnlineProxy";
import { HonorProxy } from "../../../src/model/task/HonorProxy";
import { SevenProxy } from "../../../src/model/task/SevenProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { townForAll } from "../../worlds/forAll";
import { own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";
import { items, nextDay, passRewards, press, tapIn } from "../../worlds/window";
import { activity, column, openActivity } from "./column";

/**
 * One game serves all tests here; what separates them is the new store in visit.
 */
const game = townForAll();

/**
 * The progress must be set before the town is entered, as the column is looked at right after
 * that. The value is the floor to come, hence one more than the floors done.
 */
async function visit(floors: number): Promise<void> {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(1 + floors);
    await enterTown(game);
    game.run(100);
}

test.each([
    { floors: 0, count: 0 },
    { floors: 1, count: 1 },
    { floors: 2, count: 2 },
    { floors: 3, count: 4 },
    { floors: 22, count: 10 },
])("after $floors floors of the tower $count things go on", async ({ floors, count }) => {
    await visit(floors);
    expect(column(game)).toHaveLength(count);
});

test("presents for staying come one after the other, then their button goes and the others move up", async () => {
    await visit(3);
    const places = (): number[][] => column(game).map(({ x, y }) => [x, y]);
    // The column fills from the top in steps of 65, three to a row of places, and the fourth
    // button begins a new one further left.
    expect(places()).toEqual([
        [95, 30],
        [95, 95],
        [95, 160],
        [30, 30],
    ]);
    const [button] = column(game) as OnlineRewardBtn[];
    // The wait after the tap is just 100 ms, so that the refusal is still on the screen when it is
    // looked for.
    tapIn(game, button, 100);
    await game.until(() => textOf(game, "txt") === Lang.load(ActivityText.ONLINE_TOO_EARLY), "the refusal");
    game.run(3000);
    for (const { needTime, rewardArr } of OnlineProxy.instance.configs) {
        // The seconds are counted up directly, without the game's time running for as long as the
        // present needs.
        for (let i = 0; i < needTime; i++) OnlineProxy.instance.addSecond();
        game.run(20);
        expect(button.txtTime.text).toBe(Lang.load(ActivityText.ONLINE_READY));
        // Presents may bring the same goods more than once, so the difference is compared and not
        // the total.
        const before = own(rewardArr[0].id);
        tapIn(game, button);
        expect(own(rewardArr[0].id) - before).toBe(rewardArr[0].amount);
        passRewards(game);
    }
    // Three buttons need one row of places, and the whole group becomes narrower, so they now
    // stand at x 30.
    expect(places()).toEqual([
        [30, 30],
        [30, 95],
        [30, 160],
    ]);
});

test("a goal of the first week is claimed once, and none after it", async () => {
    await visit(3);
    const { list, markVO } = SevenProxy.instance;
    const [done, late] = list.filter(({ baseInfo }) => [1, 2].includes(baseInfo.funcType));
    // Both goals are reached, so that later the end of the week is the one thing that keeps the
    // second from being claimed.
    for (const { baseInfo, amount } of [done, late]) amount.setv(baseInfo.total);
    // The amounts were written past the game's own ways, so the event has to tell the button to
    // look again.
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    game.run(20);
    const button = column(game)[1] as ActivitySevenBtn;
    expect(button.imgDot.visible).toBe(true);
    await openActivity(game, one => one === button, "SEVEN_UI");
    const [first] = items(game, SevenItem);
    expect(first.data).toBe(done);
    const [reward] = done.baseInfo.rewardArr;
    const before = own(reward.id);
    tapIn(game, first.btnGet);
    // A claimed goal moves to the end of the list, which makes the late one reachable as the first
    // item below.
    expect([own(reward.id) - before, list.at(-1)]).toEqual([reward.amount, done]);
    passRewards(game);
    // At its highest value the mark ends the week: the goal is still listed, but its button brings
    // a refusal.
    markVO.cur.setv(markVO.maxNum);
    game.run(100);
    expect(textOf(game, "txtTime")).toBe(Lang.load(ActivityText.ACTIVITY_OVER));
    tapIn(game, items(game, SevenItem)[0].btnGet);
    expect(late.hasGet).toBe(false);
    press(game, "btnClose");
    // The button outlives the week, but no longer shows a time.
    expect([column(game).includes(button), button.txtTime.visible]).toEqual([true, false]);
});

test("the wheel gives each prize once a day, first for nothing, then for gold bars", async () => {
    await visit(22);
    const { roulette } = ActivityProxy.instance;
    const free = MarkProxy.instance.getVO(Counter.FREE_ROULETTE)!;
    await openActivity(game, activity(1), "ROULETTE_UI");
    // There are eight prizes. The bars pay exactly for the turns that are not free, so one turn
    // charged too much would leave the last without money.
    GoodProxy.instance.addItem(Good.INGOT, DefineData.ROULETTE_PRICE.v * (8 - free.maxNum), false);
    for (let spin = 1; spin <= 8; spin++) {
        game.tap("btnStart");
        await game.until(() => !game.find("btnStart"), "the turn");
        // The prize is already booked when the button disappears, while the wheel still has its
        // turn to show.
        expect(roulette.list.filter(slot => slot.hasGet)).toHaveLength(spin);
        game.run(3100);
        game.run(3000);
    }
    // If the window were gone, the first entry would be false. Null therefore says that the window
    // is open and its button is missing.
    expect([game.find("group") !== null && game.find("btnStart"), roulette.isAllGet]).toEqual([null, true]);
    for (const { rewardVO } of roulette.list) expect(own(rewardVO.id)).toBeGreaterThan(0);
    nextDay();
    expect(game.find("btnStart")).not.toBeNull();
});

test.each([
    { hits: 2, drop: true },
    { hits: 0, drop: false },
])("three hearts end the boxes of the day; $hits boxes with points win a prize: $drop", async ({ hits, drop }) => {
    await visit(22);
    const { grid } = ActivityProxy.instance;
    const honor = HonorProxy.instance.list.find(({ baseInfo }) => baseInfo.funcType === 407)!;
    await openActivity(game, activity(3), "GRID_BOX_UI");
    // Scores are set to a fixed 120, so the sum is known: two boxes give 240, none gives 0.
    for (const box of grid.list) if (!box.isHeart) box.score.setv(120);
    const boxes = items(game, GridBoxItem as never) as GridBoxItem[];
    const [hearts, points] = [true, false].map(heart => boxes.filter(({ box }) => box.isHeart === heart));
    const goods = GoodProxy.instance.list.length;
    // The boxes with points must come first, as the third heart ends the game for the day.
    for (const item of [...points.slice(0, hits), ...hearts.slice(0, 3)]) {
        tapIn(game, item.imgBG, 1600);
        await game.until(() => !item.txtLock.visible, "what is inside");
    }
    // The goal counts 1 whether three or five boxes were opened, so it counts the game and not the
    // boxes.
    expect([grid.leftHeart, grid.curScore, honor.amount.v]).toEqual([0, 120 * hits, 1]);
    if (drop) {
        await game.until(() => game.shows("CONFIRM_UI"), "the result");
        expect(GoodProxy.instance.list.length).toBeGreaterThan(goods);
        game.run(300);
        press(game, "btnOK");
        passRewards(game);
    } else expect(GoodProxy.instance.list).toHaveLength(goods);
    game.run(3000);
    // A fourth heart is touched after the end: the refusal appears and the box stays closed.
    tapIn(game, hearts[3].imgBG, 100);
    expect([textOf(game, "txt"), hearts[3].box.isActive]).toEqual([Lang.load(ActivityText.GRID_HEARTS_GONE), false]);
    game.run(3000);
});

test.each([
    { what: "the wheel", id: 1, skin: "ROULETTE_UI", tries: () => game.tap("btnStart"), isSeen: () => !game.find("btnStart") },
    {
        what: "a box",
        id: 3,
        skin: "GRID_BOX_UI",
        tries: () => tapIn(game, items(game, GridBoxItem)[0].imgBG),
        isSeen: () => items(game, GridBoxItem).some(({ txtLock }) => !txtLock.visible),
    },
])("nobody sees what $what brings before it is saved", async ({ id, skin, tries, isSeen }) => {
    await visit(22);
    await openActivity(game, activity(id), skin);
    // A promise runs its function at once, so this empty one is replaced by the real resolver on
    // the next line, before anything is saved.
    let end = (_saved: boolean): void => {};
    const save = vi.spyOn(StoreProxy.prototype, "saveAwait").mockReturnValue(new Promise(done => (end = done)));
    tries();
    // Five seconds go by with the save still pending. One call and nothing to see prove that the
    // game waits for the answer, not for a moment of time.
    await game.settle(5000);
    expect([save.mock.calls.length, isSeen()]).toEqual([1, false]);
    // The spy goes before the promise is resolved, so whatever is saved afterwards takes the real
    // way again.
    save.mockRestore();
    end(true);
    await game.until(isSeen, "the result");
    game.run(7000);
});

test("every button shows its picture", async () => {
    await visit(22);
    MarkProxy.instance.addValue(Counter.FIRST_PAY_GIFT);
    // The town is entered a second time so that the column is checked with the counter already
    // set.
    await enterTown(game);
    // The search stops at the first image on each branch and does not look at the children of an
    // image.
    const picturesOf = (node: Container): Image[] => (node instanceof Image ? [node] : node.children.flatMap(picturesOf));
    const bare = column(game).filter(button => picturesOf(button).some(({ source }) => !source));
    expect([column(game).length, bare.map(button => button.constructor.name)]).toEqual([10, []]);
});
