/*
 * Completes achievements through HonorProxy and reads the outcome from the rows of the
 * achievements window. First a finished one is claimed by its button, which must pay the reward,
 * put out its red dot and bring up its successor; then a hidden one is finished while the window
 * stands open. Both halves share one window and run in this order, so the second starts from what
 * the first left behind.
 */
import { expect, test } from "vitest";
import { HonorGoal } from "../../../src/config/ids/Progress";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { HonorItem } from "../../../src/home/honor/HonorItem";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HonorProxy } from "../../../src/model/task/HonorProxy";
import { townForAll } from "../../worlds/forAll";
import { items, openWindow, passRewards, tapIn } from "../../worlds/window";

const game = townForAll(30);

const titles = (): string[] => items(game, HonorItem).map(({ data }) => data.baseInfo.name);

test("a claimed achievement gives way to the next, and a secret one tells itself once it is done", async () => {
    const chain = HonorProxy.instance.list.filter(({ baseInfo }) => baseInfo.funcType === 102);
    const secret = HonorProxy.instance.list.find(({ baseInfo }) => baseInfo.funcType === 409)!;
    // Progress equal to the first total finishes that link of the chain; the event then asks for
    // fresh red dots before the window opens.
    HonorProxy.instance.addProcess(HonorGoal.TAX, null, chain[0].baseInfo.total);
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    game.run(3000);
    await openWindow(game, "btnHonor", "HONOR_UI");
    expect(["imgDot0", "imgDot1", "imgDot3"].map(dot => game.find(dot) !== null)).toEqual([true, false, false]);
    const [first] = items(game, HonorItem);
    expect(first.data).toBe(chain[0]);
    const [reward] = first.data.baseInfo.rewardArr;
    const before = GoodProxy.instance.getNum(reward.id);
    tapIn(game, first.btnGet);
    expect([GoodProxy.instance.getNum(reward.id) - before, game.find("imgDot0")]).toEqual([reward.amount, null]);
    passRewards(game);
    expect([titles().includes(chain[0].baseInfo.name), titles().includes(chain[1].baseInfo.name)]).toEqual([false, true]);

    game.tap("btnTab3");
    game.run(100);
    expect(items(game, HonorItem).every(({ txtHide, group }) => txtHide.visible && !group.visible)).toBe(true);
    HonorProxy.instance.addProcess(HonorGoal.WALKER_POKED, null, secret.baseInfo.total);
    // The rows of tab 3 were drawn before this progress, so the tab is left and entered again
    // before they are read.
    game.tap("btnTab2");
    game.tap("btnTab3");
    game.run(100);
    const [told] = items(game, HonorItem);
    expect([told.txtHide.visible, told.txtTitle.text, told.btnGet.visible]).toEqual([false, secret.baseInfo.name, true]);
});
