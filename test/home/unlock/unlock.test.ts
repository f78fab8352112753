/*
 * Checks the window that lists the presents for opened floors, from the order of its items to its
 * closing after the last one. A status of 1 marks a present as taken, 0 as still to take.
 */
import { expect, test } from "vitest";
import { UnlockItem } from "../../../src/home/unlock/UnlockItem";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { UnlockProxy } from "../../../src/model/unlock/UnlockProxy";
import { townForAll } from "../../worlds/forAll";
import { items, openWindow, tapIn } from "../../worlds/window";

const game = townForAll(8);

const floors = (): number[] => items(game, UnlockItem).map(({ data }) => data.baseInfo.openID);

test("presents to take come first, then what opens next, and the last present closes the window", async () => {
    const { list } = UnlockProxy.instance;
    // The first two open entries stay untaken, which puts 1 and 2 ahead of the coming 9 and 10.
    for (const { status } of list.filter(({ isOpen }) => isOpen).slice(2)) status.setv(1);
    await openWindow(game, "btnUnlock", "UNLOCK_UI");
    expect(floors().slice(0, 4)).toEqual([1, 2, 9, 10]);
    const [first] = items(game, UnlockItem);
    const { id, amount } = first.data.baseInfo.rewardVO;
    const before = GoodProxy.instance.getNum(id);
    tapIn(game, first.btnGet);
    expect([GoodProxy.instance.getNum(id) - before, floors().slice(0, 3)]).toEqual([amount, [2, 9, 10]]);
    HellProxy.instance.cur.setv(1000);
    // Only floor 2 keeps a present, so a single tap takes the last one.
    for (const vo of list) vo.status.setv(vo.baseInfo.openID === 2 ? 0 : 1);
    game.run(3000);
    tapIn(game, items(game, UnlockItem)[0].btnGet);
    expect([game.shows("UNLOCK_UI"), game.find("btnUnlock")]).toEqual([false, null]);
});
