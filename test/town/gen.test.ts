import { beforeAll, beforeEach, expect, test } from "vitest";
import { Counter } from "../../src/config/ids/Counter";
import { Lang } from "../../src/config/Lang";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { GenProxy } from "../../src/model/town/GenProxy";
import type { GenVO } from "../../src/model/town/GenVO";
import { GenItem } from "../../src/town/gen/GenItem";
import { GenText } from "../../src/town/gen/GenText";
import { items, passRewards, tapIn } from "../home/window";
import { townForAll } from "../worlds/forAll";
import { register } from "../worlds/online";
import { textOf } from "../worlds/uiGame";
import { answer, own, press, settleIn, visit } from "./visits";

const game = townForAll(90);

beforeAll(async () => {
    await register("neighbour", "周扛刀");
});
beforeEach(() => settleIn(game, 90));

const task = (index: number): GenVO => GenProxy.instance.curList[index];

/** Opens the board with the first errands, each of which lacks the given points. */
async function openBoard(...missing: number[]): Promise<void> {
    GenProxy.instance.list.forEach(({ active }, i) => {
        active.setv(i < missing.length ? 1 : 0);
    });
    missing.forEach((points, i) => {
        task(i).curNum.setv(task(i).totalNum - points);
    });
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
    expect(MarkProxy.instance.getValue(Counter.ERRAND_RUNS)).toBe(1);
    tapIn(game, items(game, GenItem)[1], 50);
    expect(textOf(game, "txt")).toBe(Lang.load(GenText.DONE));
});

test("who pays for the last step is thanked", async () => {
    await openBoard(2, 0, 0);
    const { price } = task(0).baseInfo;
    GoodProxy.instance.addItem(price.id, 10 * price.amount, false);
    const before = own(price.id);
    tapIn(game, items(game, GenItem)[0]);
    game.press("btnOK");
    game.run(1500);
    await game.until(() => game.shows("REWARD_GET_UI"), "the thanks");
    passRewards(game);
    expect([before - own(price.id), task(0).finishNum.v, game.shows("GEN_UNLOCK_UI")]).toEqual([2 * price.amount, 1, false]);
});

test("a held button helps on until the errand is done or the price runs short", async () => {
    await openBoard(5, 0, 0);
    const { price } = task(0).baseInfo;
    GoodProxy.instance.addItem(price.id, 3 * price.amount - own(price.id), false);
    tapIn(game, items(game, GenItem)[0]);
    press(game, "btnOK");
    expect([task(0).totalNum - task(0).curNum.v, own(price.id)]).toEqual([4, 2 * price.amount]);
    game.press("btnOK");
    game.run(3000);
    expect([task(0).totalNum - task(0).curNum.v, own(price.id)]).toEqual([2, 0]);
    game.release("btnOK");
});
