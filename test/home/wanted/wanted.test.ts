/*
 * Checks the board of wanted posters: accepting a task, refreshing for a price, sending vassals,
 * handing over goods and the change of day. Each test opens the board with a filter for the kind
 * of task it needs, taps posters in the window and compares the proxies with what is shown. A
 * task's status goes from 0, waiting, to 1, accepted, and to 2 once the reward is claimed. Up to
 * four matching tasks are taken in config order.
 */
import { expect, test } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { DefineData } from "../../../src/config/DefineData";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import type { WantedInforVO } from "../../../src/config/progress/WantedInforVO";
import { WantedItem } from "../../../src/home/wanted/WantedItem";
import { WantedText } from "../../../src/home/wanted/WantedText";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { VassalProxy } from "../../../src/model/hero/VassalProxy";
import { VassalVO } from "../../../src/model/hero/VassalVO";
import { WantedProxy } from "../../../src/model/town/WantedProxy";
import { WantedVO } from "../../../src/model/town/WantedVO";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { townForAll } from "../../worlds/forAll";
import { own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";
import { items, openWindow, passRewards, press, tapIn } from "../../worlds/window";

const game = townForAll(100);

const price = (): number => DefineData.WANTED_REFRESH_COST.v;
const posters = (): WantedItem[] => items(game, WantedItem);

/** The board with these tasks, seen by a lord with this premium currency and these vassals. */
async function openBoard(tasks: (row: WantedInforVO) => boolean, premium = 0, vassals: number[] = []): Promise<WantedVO[]> {
    // The new game comes first, because the lines below replace parts of it. The list of goods is
    // emptied, so that own() later counts just what the test gives and wins.
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(101);
    GoodProxy.instance.list.length = 0;
    GoodProxy.instance.addItem(Good.INGOT, premium, false);
    VassalProxy.instance.list = vassals.map(id => new VassalVO(id));
    WantedProxy.instance.list = ConfigGame.instance.dict.wanted
        .filter(tasks)
        .slice(0, 4)
        .map(row => new WantedVO(row));
    await enterTown(game);
    await openWindow(game, "btnWanted", "WANTED_UI");
    return WantedProxy.instance.list;
}

async function refresh(): Promise<void> {
    press(game, "btnRefresh");
    press(game, "btnOK");
    await game.settle(600);
}

test("new posters take the places of the waiting ones only, for one price", async () => {
    const list = await openBoard(({ needGood }) => needGood, price() * 2);
    // These names keep the old tasks, while list is the array in which the refresh puts the new
    // ones.
    const [first, second, third, fourth] = list;
    for (const index of [0, 2]) tapIn(game, posters()[index].btnAccept);
    expect([first, second, third].map(({ status }) => status.v)).toEqual([1, 0, 1]);
    await refresh();
    expect([list[0], list[2], own(Good.INGOT)]).toEqual([first, third, price()]);
    const fresh = [list[1], list[3]].map(({ baseInfo }) => baseInfo);
    // Two new and four old tasks make 6 different rows, so a refresh may neither draw the same
    // task twice nor bring back a poster that it has just removed.
    expect(new Set([...fresh, ...[first, second, third, fourth].map(({ baseInfo }) => baseInfo)]).size).toBe(6);
    expect(posters().map(({ data }) => data)).toEqual(list);

    for (const { status } of list) status.setv(1);
    await refresh();
    expect([textOf(game, "txt"), own(Good.INGOT)]).toEqual([Lang.load(WantedText.NOTHING_TO_REFRESH), price()]);
    game.run(4000);
    // This leaves one coin less than the price. All four tasks are still accepted, so a text other
    // than NOTHING_TO_REFRESH means that the money is checked before the posters.
    GoodProxy.instance.useItem(Good.INGOT, 1, false);
    await refresh();
    expect([textOf(game, "txt") === Lang.load(WantedText.NOTHING_TO_REFRESH), own(Good.INGOT)]).toEqual([false, price() - 1]);
});

test("a task for vassals takes the commonest free ones until its reward is claimed", async () => {
    const [common, rare] = [0, 1].map(grade => HeroProxy.instance.configs.filter(row => row.rare === grade).map(({ id }) => id));
    const [task] = await openBoard(row => row.needTime && row.getArg(0) === 2, 0, [rare[0], common[0]]);
    // The window was opened with two vassals. With one of them gone, the tap itself has to count
    // again and refuse a task that needs two.
    VassalProxy.instance.list.pop();
    game.run(4000);
    tapIn(game, posters()[0].btnAccept, 100);
    expect([textOf(game, "txt"), task.status.v]).toEqual([Lang.load(CommonText.TOO_FEW_VASSALS), 0]);

    // The vassal of grade 1 stands first in the list, yet the two of grade 0 are sent. Of 3
    // vassals 1 stays free, and two of the four places on the poster are filled.
    VassalProxy.instance.list = [rare[0], common[0], common[1]].map(id => new VassalVO(id));
    game.run(4000);
    tapIn(game, posters()[0].btnAccept);
    expect([task.teamArr, VassalProxy.instance.freeNum]).toEqual([[common[0], common[1]], 1]);
    expect(posters()[0].groupVasal.children.map(({ visible }) => visible)).toEqual([true, true, false, false]);

    // The task is completed through the model, and the window is opened afresh before the claim.
    // Claiming releases the team, so freeNum goes from 1 back to 3.
    task.addProcess(task.baseInfo.total);
    press(game, "btnClose");
    await openWindow(game, "btnWanted", "WANTED_UI");
    tapIn(game, posters()[0].btnGet);
    passRewards(game);
    expect([task.status.v, VassalProxy.instance.freeNum, posters()[0].txtBar.text]).toEqual([2, 3, "---"]);
});

test("a task for goods takes no more than it asks for, and none from yesterday's board", async () => {
    const list = await openBoard(row => row.needGood);
    const [good, total] = [list[0].baseInfo.getArg(0), list[0].baseInfo.total];
    // The lord gets 3 more than the task asks for, so exactly 3 must remain after the claim.
    GoodProxy.instance.addItem(good, total + 3, false);
    tapIn(game, posters()[0].btnAccept);
    const [reward] = list[0].baseInfo.rewardArr;
    tapIn(game, posters()[0].btnGet);
    expect([own(good), own(reward.id)]).toEqual([3, reward.amount]);
    passRewards(game);

    // The day changes under the open window. The tap on a poster accepts nothing, and afterwards
    // the window shows the proxy's current list.
    WantedProxy.instance.dailyRefresh();
    tapIn(game, posters()[1].btnAccept);
    expect([list[1].status.v, posters().map(({ data }) => data)]).toEqual([0, WantedProxy.instance.list]);
});
