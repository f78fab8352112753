/*
 * Checks that an errand is paid exactly when it ends, however it ends: by free help, favour, a
 * present or paid steps, with the board open or already gone. The tests write an errand's points
 * and active flag directly, act through the window or through helpPaid, and then read finishNum,
 * the goods and the reward window. fillBoard has to run before task() is used, since task() reads
 * the errands from the current board.
 */
import { beforeEach, expect, test } from "vitest";
import { Counter } from "../../src/config/ids/Counter";
import { GoodUse } from "../../src/config/ids/Good";
import { Npc } from "../../src/config/ids/Npc";
import { Lang } from "../../src/config/Lang";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { GenProxy } from "../../src/model/town/GenProxy";
import type { GenVO } from "../../src/model/town/GenVO";
import { helpPaid } from "../../src/model/town/runErrand";
import { GenItem } from "../../src/town/gen/GenItem";
import { GenText } from "../../src/town/gen/GenText";
import { FeelAddItem } from "../../src/town/street/FeelAddItem";
import { NeedItem } from "../../src/ui/items/NeedItem";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { tapMask, textOf } from "../worlds/uiGame";
import { answer, items, passRewards, press, tapIn } from "../worlds/window";
import { settleIn, visit } from "./visits";

const game = townForAll(90);

beforeEach(() => settleIn(game, 90));

const task = (index: number): GenVO => GenProxy.instance.curList[index];

/** Puts the first errands on the board, each of which lacks the given points; without any it is done. */
function fillBoard(...missing: number[]): void {
    GenProxy.instance.list.forEach(({ active }, i) => {
        // An active value of 1 is an open errand, 2 a finished one and 0 one that is not on the
        // board. fillBoard(0, 2, 0) gives 2, 1, 2 and then 0 for the rest.
        active.setv(i < missing.length ? (missing[i] ? 1 : 2) : 0);
    });
    // The flags are set first, because task() looks the errands up in curList. With a total of 10,
    // a missing 2 gives 8 points.
    missing.forEach((points, i) => {
        task(i).curNum.setv(task(i).totalNum - points);
    });
}

async function openBoard(...missing: number[]): Promise<void> {
    fillBoard(...missing);
    await visit(game, 101);
}

test("free help goes to what is still open and pays once", async () => {
    await openBoard(0, 2, 0);
    game.tap("btnCollect");
    await game.until(() => game.shows("REWARD_GET_UI"), "the thanks");
    passRewards(game);
    const { curNum, totalNum, finishNum } = task(1);
    expect([curNum.v, finishNum.v]).toEqual([totalNum, 1]);
    expect(answer(game, "btnCollect")).toBe(Lang.load(GenText.ALL_DONE));
    // The refused second press is not counted as a run.
    expect(MarkProxy.instance.getValue(Counter.ERRAND_RUNS)).toBe(1);
    tapIn(game, items(game, GenItem)[1], 50);
    expect(textOf(game, "txt")).toBe(Lang.load(GenText.DONE));
});

test("an errand that favour has ended is paid when the lord comes", async () => {
    fillBoard(1, 0, 0);
    // The points are full but the flag still says open, which is the state of an errand that has
    // ended without being paid.
    task(0).curNum.setv(task(0).totalNum);
    await visit(game, 101);
    await game.until(() => game.shows("REWARD_GET_UI"), "the thanks");
    passRewards(game);
    // Nothing is left to settle, so the visit has already paid the errand and a second payment
    // cannot follow.
    expect(GenProxy.instance.settle()).toEqual([]);
});

test("an errand that a present ends is paid as soon as it is given", async () => {
    // From 2499 the favour of a single gift is enough to end the errand, which lacks one point.
    LordProxy.instance.vo.npc.row(Npc.ERRANDS).value.setv(2499);
    GoodProxy.instance.addItem(GoodProxy.instance.getInfoByType(GoodUse.NPC_GIFT)[0].id, 1, false);
    await openBoard(1, 0, 0);
    press(game, "btnGift");
    tapIn(game, items(game, FeelAddItem)[0]);
    press(game, "btnOne");
    tapMask(game);
    await game.until(() => game.shows("REWARD_GET_UI"), "the thanks");
    passRewards(game);
    expect(items(game, GenItem)[0].imgFinish.visible).toBe(true);
});

test("who pays for the last step is thanked", async () => {
    await openBoard(2, 0, 0);
    const { price } = task(0).baseInfo;
    // Goods for ten steps, so that the errand ends because it is done and not because the price
    // runs short.
    GoodProxy.instance.addItem(price.id, 10 * price.amount, false);
    const before = own(price.id);
    tapIn(game, items(game, GenItem)[0]);
    // This holds the button down without letting go, unlike press(game, ...). The two missing
    // steps are paid during the hold, and the stock falls by two prices and no more.
    game.press("btnOK");
    game.run(1500);
    await game.until(() => game.shows("REWARD_GET_UI"), "the thanks");
    passRewards(game);
    expect([before - own(price.id), task(0).finishNum.v, game.shows("GEN_UNLOCK_UI")]).toEqual([2 * price.amount, 1, false]);
});

test("an errand that ends after its board has gone is thanked once", () => {
    fillBoard(1, 0, 0);
    // The errand is kept in a variable because it leaves the board below, after which task(0)
    // would no longer stand for it.
    const errand = task(0);
    const { price } = errand.baseInfo;
    GoodProxy.instance.addItem(price.id, price.amount, false);
    errand.active.setv(0);
    expect(helpPaid(errand)).not.toHaveLength(0);
    // helpPaid has already handed out the thanks, so resetting the board must not pay again and
    // finishNum stays at 1.
    GenProxy.instance.reset();
    expect(errand.finishNum.v).toBe(1);
});

test("a held button helps on until the errand is done or the price runs short", async () => {
    await openBoard(5, 0, 0);
    const { price } = task(0).baseInfo;
    // Tops the stock up to exactly three prices, fewer than the five steps the errand lacks.
    GoodProxy.instance.addItem(price.id, 3 * price.amount - own(price.id), false);
    tapIn(game, items(game, GenItem)[0]);
    press(game, "btnOK");
    // One short press is one step: 5 missing points become 4, and three prices become two.
    expect([task(0).totalNum - task(0).curNum.v, own(price.id)]).toEqual([4, 2 * price.amount]);
    game.press("btnOK");
    game.run(3000);
    // The hold pays for two more steps and then stops at an empty stock, with 2 points still
    // missing.
    expect([task(0).totalNum - task(0).curNum.v, own(price.id)]).toEqual([2, 0]);
    game.release("btnOK");
    GoodProxy.instance.addItem(price.id, price.amount, false);
    // The goods were added from outside the window, so the event is sent by hand to make the open
    // window show the new amount.
    EventManager.dispatchEvent(EventName.REFRESH_QUICK, price.id);
    expect(items(game, NeedItem)[0].txtNum.textFlow).toBe(price.amountInfor);
});
