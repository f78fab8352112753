/*
 * Checks three separate proxies after a fresh start: the settings, the battle pack, and the
 * rewards for time played. Each test loads a section or lets seconds pass, then reads the state
 * and what would be saved.
 */
import { beforeEach, expect, test } from "vitest";
import { Setting } from "../../../src/config/ids/Setting";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { OnlineProxy } from "../../../src/model/option/OnlineProxy";
import { OptionProxy } from "../../../src/model/option/OptionProxy";
import { PackProxy } from "../../../src/model/option/PackProxy";
import { startModel } from "../../worlds/model";

beforeEach(() => startModel());

test("settings of an older save lack switches, which are off", () => {
    const options = OptionProxy.instance;
    expect(options.saveData).toEqual([75, 50, [1, 1, 0, 1, 0, 0, 1, 0]]);
    // Six switches are loaded where the current layout has eight. The two that lack a value read
    // as off, and saving writes the full eight again.
    options.loadData = [10, 20, [0, 1, 1, 1, 0, 1]];
    expect([Setting.SHAKE, Setting.STAR_GOALS, Setting.HELL_AUTO_SKILLS].map(index => options.isOpen(index))).toEqual([false, true, false]);
    options.setOpen(Setting.DAMAGE_NUMBERS, 1);
    expect(options.saveData).toEqual([10, 20, [0, 1, 1, 1, 0, 1, 1, 0]]);
    options.loadData = null;
    expect(options.isOpen(Setting.SHAKE)).toBe(true);
});

test("goods that are used up leave the battle pack", () => {
    GoodProxy.instance.loadData = "1300&1&0|1101&2&0";
    PackProxy.instance.loadData = [[1300, 1100, 1101], [2]];
    // 1100 is not among the goods loaded above, so it leaves the pack. The rest keeps its order,
    // and the second list stays as it was.
    PackProxy.instance.refreshGood();
    expect(PackProxy.instance.saveData).toEqual([[1300, 1101], [2]]);
});

test("rewards for time played come one after the other", () => {
    const online = OnlineProxy.instance;
    // The first reward takes 300 seconds, so 299 leave one to go. Claiming starts the next wait in
    // full, 600 seconds.
    for (let second = 0; second < 299; second++) online.addSecond();
    expect([online.isTime, online.leftTime]).toEqual([false, 1]);
    online.addSecond();
    expect(online.isTime).toBe(true);
    online.handleGet();
    expect([online.curInfo?.id, online.leftTime]).toEqual([2, 600]);
    // Both rewards are taken here. There is no current one, but the 30 seconds stay in the save
    // until the daily refresh returns to the first reward.
    online.loadData = [2, 30];
    expect([online.curInfo, online.isTime, online.leftTime, online.saveData]).toEqual([null, false, 0, [2, 30]]);
    online.dailyRefresh();
    expect([online.curInfo?.id, online.saveData]).toEqual([1, [0, 0]]);
});
