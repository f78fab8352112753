/*
 * Drives the town screen as a player would, by tapping named parts and running frames, and reads
 * the outcome from toasts, windows and the model proxies. One game serves the tests, and many of
 * them set its state directly, so a test may depend on what an earlier one left behind. Toasts,
 * rewards and windows have to be gone before the next step reads or taps something, which is why
 * many steps end with a long game.run.
 */
import { afterAll, beforeAll, expect, type MockInstance, test, vi } from "vitest";
import { DefineData } from "../../src/config/DefineData";
import { Counter } from "../../src/config/ids/Counter";
import { Good } from "../../src/config/ids/Good";
import { Lang } from "../../src/config/Lang";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { GameCore } from "../../src/core/GameCore";
import { Layers } from "../../src/core/Layers";
import { Random } from "../../src/engine/Random";
import { HomeTaskHandler } from "../../src/home/HomeTaskHandler";
import type { HomeUI } from "../../src/home/HomeUI";
import type { WalkerObj } from "../../src/home/walk/WalkerObj";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { HonorProxy } from "../../src/model/task/HonorProxy";
import { TaskProxy } from "../../src/model/task/TaskProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { AssetText } from "../../src/town/asset/AssetText";
import { tap } from "../touch";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { enterTown } from "../worlds/town";
import { textOf } from "../worlds/uiGame";

let chance: MockInstance;

beforeAll(() => {
    // With a fixed random number all walkers take the same way, and none stops.
    chance = vi.spyOn(Random, "next").mockReturnValue(0.5);
});
const game = townForAll();
afterAll(() => {
    chance.mockRestore();
});

/**
 * Hands out the live array and not a copy, so a test that keeps it sees walkers leave and arrive.
 */
const walkers = (): WalkerObj[] => (game.find("HomeUI") as HomeUI).walker.list;

/** Taps a part and returns the toast that appears. */
function answer(part: string): string {
    game.tap(part);
    const text = textOf(game, "txt") ?? "";
    // Four seconds let the toast go, so that the next call does not read this text again.
    game.run(4000);
    return text;
}

test.each([
    { part: "btnMansion", says: "第11层" },
    { part: "btnPack", says: "第5层" },
    { part: "btnMoney", says: "3层" },
    { part: "btnChat", says: "15级" },
])("a new lord learns why $part is closed", ({ part, says }) => {
    expect(answer(part)).toContain(says);
});

test("a module that is wanted from elsewhere meets the same gate", async () => {
    await enterTown(game, { type: "SHOW_MODULE", data: "btnPack" });
    expect(textOf(game, "txt")).toContain("第5层");
    game.run(4000);
});

test("the arrow to a house brings back the town that was moved aside", () => {
    const town = game.find("HomeUI") as HomeUI;
    const guide = new HomeTaskHandler(town);
    // btnFuben is looked for from the far end of the scroll range and btnUnion from its start. In
    // both cases showArrow has to move the town until the house lies between 0 and the screen
    // width.
    for (const [house, scrollH] of [[town.btnFuben, town.scroller.maxH] as const, [town.btnUnion, 0] as const]) {
        town.scroller.scrollH = scrollH;
        guide.showArrow(house, 0, 0, 90);
        game.run(600);
        const { x } = house.getGlobalPosition();
        expect(x > 0 && x < Layers.sw).toBe(true);
    }
    guide.destroy();
});

test("the main task shows its way, pays once it is done, and the next one follows", () => {
    game.tap("btnTask");
    game.run(600);
    const arrow = game.find("groupBattle")!.children.at(-1)!;
    // A precision of -1 allows a difference of less than 5, so the arrow need not stand exactly 39
    // to the right of btnHell's origin.
    expect(arrow.getGlobalPosition().x).toBeCloseTo(game.find("btnHell")!.getGlobalPosition().x + 39, -1);
    game.tap("btnTask");
    expect(arrow.parent!.children.filter(child => child === arrow)).toHaveLength(1);

    // The progress is set directly, so the test itself sends the event after which the dot is
    // expected.
    HellProxy.instance.cur.setv(2);
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    game.run(20);
    expect(game.find("imgDotTask")).not.toBeNull();
    const gold = own(Good.GOLD);
    game.tap("btnTask");
    // The gold is there right after the tap. The reward window is dismissed only later, by the tap
    // at (4, 300).
    expect(own(Good.GOLD)).toBeGreaterThan(gold);
    expect(arrow.visible).toBe(false);
    expect(textOf(game, "txtTask")).toBe(TaskProxy.instance.getInfo(2)!.des);
    game.run(1000);
    tap(game.stage, 4, 300);
    game.run(1000);
    expect(game.shows("REWARD_GET_UI")).toBe(false);
});

test("the interface hides and comes back", () => {
    game.tap("btnHide");
    expect([game.find("btnHell"), game.find("btnTask"), game.find("btnHide")]).toEqual([null, null, null]);
    game.tap("btnShow");
    expect(game.find("btnHell")).not.toBeNull();
});

test("energy is refilled beyond the maximum, first for nothing, then at the next price; a full lord is sent to fight", async () => {
    const lord = LordProxy.instance;
    const open = async (): Promise<void> => {
        game.tap("btnEnergy");
        await game.until(() => game.shows("ENERGY_ADD_UI"), "the refill");
        game.run(300);
    };
    lord.curEnergy.setv(30);
    // 30 is one short of the 31 asked for. hasEnergy does more than answer: a refusal also leads
    // to the refill window.
    expect(lord.hasEnergy(31)).toBe(false);
    await game.until(() => game.shows("ENERGY_ADD_UI"), "the refill that a refusal leads to");
    game.run(300);
    game.tap("btnFree");
    // The refill is added to what is left and not cut off at the maximum. With 30 + maxEnergy the
    // lord is over the limit, so the paid refill below is refused with ENERGY_FULL and the window
    // can be tested for that case.
    expect(lord.curEnergy.v).toBe(30 + lord.maxEnergy);
    game.run(4000);

    await open();
    game.tap("btnMoney");
    expect(textOf(game, "txt")).toBe(Lang.load(AssetText.ENERGY_FULL));
    game.run(4000);

    lord.curEnergy.setv(0);
    GoodProxy.instance.addItem(Good.INGOT, 1000, true);
    const money = own(Good.INGOT);
    // The number of purchases made is the index into the price list: after 2 of them
    // ENERGY_BUY_NEED[2] is due.
    MarkProxy.instance.getVO(Counter.ENERGY_PURCHASES)!.cur.setv(2);
    tap(game.stage, 4, 300);
    game.run(300);
    await open();
    game.tap("btnMoney");
    expect(money - own(Good.INGOT)).toBe(DefineData.ENERGY_BUY_NEED[2].v);
    game.run(4000);
});

test("shaking the gold box pays once and gives gold", async () => {
    game.tap("btnGold");
    await game.until(() => game.shows("GOLD_ADD_UI"), "the box");
    game.run(300);
    // No currency is given here, so the price comes out of what the lord already owns.
    const [gold, money] = [own(Good.GOLD), own(Good.INGOT)];
    game.tap("btnStart");
    for (let i = 0; i < 8; i++) game.tap("btnBox");
    expect(game.find("btnStart")).toBeNull();
    const shown = textOf(game, "txtGold");
    game.run(3200);
    // the bar above the window does not tell the result before it is saved
    expect([own(Good.GOLD) > gold, textOf(game, "txtGold")]).toEqual([true, shown]);
    await game.until(() => game.shows("CONFIRM_UI"), "the result");
    expect(textOf(game, "txtGold")).not.toBe(shown);
    expect(money - own(Good.INGOT)).toBe(DefineData.GOLD_BUY_NEED[0].v);
    // This is a lower bound, so the test leaves open how much more than the base amount the box
    // gives.
    expect(own(Good.GOLD) - gold).toBeGreaterThanOrEqual(DefineData.GOLD_BUY_NUM[0].v);
    game.run(300);
    game.tap("btnOK");
    game.run(300);
    game.tap("btnClose");
    game.run(300);
});

test("a walker who is touched stops to say something, which is counted once, and walks on", () => {
    const counted = vi.spyOn(HonorProxy.prototype, "addProcess");
    const walker = walkers().at(-1)!;
    const at = (): number[] => [walker.body.x, walker.body.y];
    const { x, y } = walker.body.getGlobalPosition();
    const there = at();
    // The point 20 above the body's origin lies on the figure. The second tap meets a walker who
    // has already stopped and must not report progress of type 409 again.
    tap(game.stage, x, y - 20);
    tap(game.stage, x, y - 20);
    expect(counted.mock.calls.filter(([type]) => type === 409)).toHaveLength(1);
    expect(game.shows("WALKER_TALK_UI")).toBe(true);
    counted.mockRestore();
    // The walker still stands after 2.5 seconds and has moved by the end of the fourth, so a
    // changed length of the stop has to stay between these two times.
    game.run(2500);
    expect(at()).toEqual(there);
    game.run(1500);
    expect(at()).not.toEqual(there);
});

test("who leaves the town is replaced, and while a window hides it nobody moves", async () => {
    await enterTown(game);
    const list = walkers();
    const count = list.length;
    // Hiding the layer by hand stands for a window that covers the town. The places must be the
    // same after a whole second of frames.
    Layers.frameLayer.visible = false;
    const places = list.map(({ body }) => body.x);
    game.run(1000);
    expect(list.map(({ body }) => body.x)).toEqual(places);
    Layers.frameLayer.visible = true;
    list[0].kill = true;
    // 50 ms are enough to remove the marked walker but not to bring in another, who is there 3.2
    // seconds later.
    game.run(50);
    expect(list).toHaveLength(count - 1);
    game.run(3200);
    expect(list).toHaveLength(count);
    // No two walkers may share a baseInfo, so the newcomer cannot double somebody who is still in
    // the town.
    expect(new Set(list.map(({ baseInfo }) => baseInfo)).size).toBe(count);
});

test("all that a visit began ends with it", async () => {
    const { loop_list, pause_list } = GameCore.render;
    const count = (): number[] => [loop_list.length, pause_list.length, Layers.frameLayer.children.length, Layers.popLayer.children.length];
    await enterTown(game);
    // The first count is taken inside a visit, so each further visit has to end as much as it
    // begins. One loop left behind by each of the three visits would raise the first number by 3.
    const before = count();
    for (let i = 0; i < 3; i++) await enterTown(game);
    expect(count()).toEqual(before);
});
