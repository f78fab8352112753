/*
 * Checks the daily chests and the VIP presents through their windows, and the order of VIP
 * privileges on a window object that is not opened at all. Progress is added directly to the
 * proxies while a window is open, and the window has to follow. The save is new and the town
 * entered again before each test, so points and experience begin at zero.
 */
import { beforeEach, expect, test } from "vitest";
import { Lang } from "../../../src/config/Lang";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { TxtUtils } from "../../../src/core/utils/TxtUtils";
import { DailyBoxItem } from "../../../src/home/daily/DailyBoxItem";
import { VipText } from "../../../src/home/vip/VipText";
import { VipUI } from "../../../src/home/vip/VipUI";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { VipProxy } from "../../../src/model/pay/VipProxy";
import { DailyProxy } from "../../../src/model/task/DailyProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { townForAll } from "../../worlds/forAll";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";
import { answer, items, nextDay, openWindow, passRewards, press, tapIn } from "../../worlds/window";

const game = townForAll(30);

beforeEach(async () => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(31);
    await enterTown(game);
});

/** Finishes tasks until the day has these points. */
function work(points: number): void {
    for (const { baseInfo } of DailyProxy.instance.list)
        if (DailyProxy.instance.total < points) DailyProxy.instance.addProcss(baseInfo.id, baseInfo.total);
}

/**
 * The cast gets the class past the parameter type of items; the declared return type gives callers
 * the real type back.
 */
const chests = (): DailyBoxItem[] => items(game, DailyBoxItem as never);

test("the points of the day open chests, and a new day begins while the window is open", async () => {
    await openWindow(game, "btnWork", "DAILY_UI");
    expect([chests().map(({ btnGet }) => btnGet.enabled), game.find("imgDot0")]).toEqual([[false, false, false, false], null]);
    work(50);
    // Points for 50 enable two chests of four, which leaves one to open today and one to carry
    // into the next day.
    expect([chests().map(({ btnGet }) => btnGet.enabled), game.find("imgDot0") !== null]).toEqual([[true, true, false, false], true]);
    const [first, second] = chests();
    const [reward] = first.vo.baseInfo.rewardArr;
    const before = GoodProxy.instance.getNum(reward.id);
    tapIn(game, first.btnGet);
    expect([GoodProxy.instance.getNum(reward.id) - before, first.imgGet.visible]).toEqual([reward.amount, true]);
    passRewards(game);

    nextDay();
    // The same two cell objects are read as before the change of day, so the open window must have
    // refreshed them in place.
    expect([DailyProxy.instance.total, first.imgGet.visible, second.btnGet.enabled]).toEqual([0, false, false]);
    // The second chest could be opened yesterday. A tap on it now must not claim it with points
    // that are gone.
    tapIn(game, second.btnGet);
    expect(second.vo.hasGet).toBe(false);
});

test("VIP levels are paged, and each gives its present once", async () => {
    const [one, two] = VipProxy.instance.list;
    await openWindow(game, "btnVip", "VIP_UI");
    expect([textOf(game, "txtLevel"), textOf(game, "txtProcess")]).toEqual(["---", `0/${one.baseInfo.needExp}`]);
    expect(answer(game, "btnGet")).toBe(TxtUtils.replace(Lang.load(VipText.LEVEL_TOO_LOW), null, [1]));
    // Starting from zero, the second level's needExp alone leads to level 2, so the figure counts
    // from the beginning and not from the level before. Level 1 is passed on the way, and both
    // presents are waiting.
    VipProxy.instance.addExp(two.baseInfo.needExp);
    // The experience went straight into the proxy, so the event is sent by hand before the texts
    // and dots are read.
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    expect([textOf(game, "txtLevel"), game.find("imgDotNext") !== null]).toEqual([Lang.load(VipText.LEVEL, null, 2), true]);
    press(game, "btnGet");
    expect(one.hasGet).toBe(true);
    passRewards(game);
    expect([game.find("btnGet"), game.find("imgGet") !== null]).toEqual([null, true]);
    press(game, "btnNext");
    press(game, "btnGet");
    passRewards(game);
    expect([two.hasGet, game.find("imgDot1")]).toEqual([true, null]);
});

test("a privilege is new at the first level that has it, and new ones stand first", async () => {
    const ui = new VipUI();
    const names = (level: number): [number, boolean][] => ui.collectFunc(level).map(row => [row.id, row.checkNew(level)]);
    for (let level = 1; level <= VipProxy.instance.list.length; level++) {
        // A difference of 0 between the flags falls through to the ids: [105, true] comes before
        // [101, false], and two rows with equal flags go by rising id.
        const sorted = [...names(level)].sort((a, b) => Number(b[1]) - Number(a[1]) || a[0] - b[0]);
        expect(names(level)).toEqual(sorted);
    }
    expect(names(3).find(([id]) => id === 105)).toEqual([105, true]);
    // Privilege 105 is missing at level 2, new at 3, and at 4 still there but no longer new.
    expect([2, 4].map(level => names(level).find(([id]) => id === 105))).toEqual([undefined, [105, false]]);
});
