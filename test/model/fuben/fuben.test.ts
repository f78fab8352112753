/*
 * Checks the dungeons held by FubenProxy: what they save and load, how privileges and repeated use
 * change their limits and prices, and how their contents are laid out. Small tables replace the
 * rows of the model, so that the expected numbers can be traced to the strings given here. Each
 * test begins with startModel and then startNew, and fetches its dungeon with getVO. Counters are
 * set directly through setv, after which the getters are read again.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import type { FubenNumVO } from "../../../src/model/fuben/FubenNumVO";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import { VipProxy } from "../../../src/model/pay/VipProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { startModel } from "../../worlds/model";

const dungeon = (id: number, arg_list: string, extra_arg = "", open_id = 0) => ({ id, pos: "0&0", arg_list, extra_arg, open_id });
const layer = { att_boss: "101&100&20&10&5", layout_list: "0&1&101;41&2&1", reward: 1 };

const tables = {
    define: [{ key: "DEFAULT_DXC_NUM", value: "30" }],
    fuben: [
        dungeon(1, "3&20"),
        dungeon(3, "10&1&1&1&1"),
        dungeon(4, "12"),
        dungeon(5, ""),
        dungeon(7, "3&1&20", "", 2),
        dungeon(10, "2", "10&20&30"),
        dungeon(11, "9&1&1", "5&8"),
    ],
    fuben_djt: [
        ...[1, 2, 3, 4].map(id => ({ id, role_id: 100 + id, arg: 1, drop: "1&2" })),
        ...[11, 12].map(id => ({ id, role_id: 101, arg: 1 })),
    ],
    fuben_dxc: [
        { id: 1, open: 1, ...layer },
        { id: 2, open: 0, ...layer },
    ],
    fuben_blc: [1, 2].map(id => ({ id, att_list: "101", reward: 1, skin_list: "0&0" })),
};

beforeEach(async () => {
    // The model must be up with these tables before startNew can build dungeons from them.
    await startModel({ tables });
    FubenProxy.instance.startNew();
});

test("dungeons come back from the save; a closed one starts afresh", () => {
    const saved = [
        [1, 2, "1&1&11&12|2&0&11&11|4&0&12&12"],
        [3, 7, 5, "1&3|6&40"],
        [4, 6],
        [5, 12, 1, 41, "0&1|41&0"],
        [10, 1, 2],
        [11, 4],
    ];
    // Dungeon 7 has an open_id of 2 and is still closed, and 99 has no row, so neither appears in
    // saveData.
    FubenProxy.instance.loadData = [...saved, [7, 2], [99, 1]];
    expect(FubenProxy.instance.saveData).toEqual(saved);
    // The loaded 2 of dungeon 7 was held all the time; it shows as soon as the dungeon counts as
    // open.
    HellProxy.instance.cur.setv(4);
    expect(FubenProxy.instance.saveData).toContainEqual([7, 2]);
    FubenProxy.instance.loadData = null;
    expect(FubenProxy.instance.saveData).toContainEqual([7, 0]);
});

test("a challenger whom the game no longer has is replaced with all others", () => {
    // Row 99 is not in fuben_djt. One such entry discards the whole list, but the reset count 2
    // survives.
    FubenProxy.instance.loadData = [[1, 2, "1&1&11&12|99&0&11&11|4&0&12&12"]];
    const trial = FubenProxy.instance.getVO(Dungeon.DJT);
    expect([trial.cur_reset.v, trial.freeList.length, new Set(trial.list.map(hero => hero.baseInfo)).size]).toEqual([2, 3, 3]);
});

test("the sea has events on distinct cells, and none where the ship starts", () => {
    const sea = FubenProxy.instance.getVO(Dungeon.YHTX);
    // Equal indexes fall together in the set, so two events on one cell would make it smaller than
    // expected.
    const cells = () => new Set(sea.list.map(event => event.index));
    expect([cells().size, cells().has(48), sea.list.filter(event => event.type === 4).length]).toEqual([16, false, 2]);
    sea.curNum.setv(25);
    // This reset leaves out the two events of type 4, so 16 cells become 14.
    sea.reset(false);
    expect([cells().size, sea.list.some(event => event.type === 4)]).toEqual([14, false]);
    // The daily refresh brings back 16 events but leaves curNum alone, hence 25 against the 10 of
    // the row.
    sea.dailyRefresh();
    expect([cells().size, sea.status]).toEqual([16, "25/10"]);
});

test("the next account sails by hand", () => {
    const sea = FubenProxy.instance.getVO(Dungeon.YHTX);
    // The data is taken before auto is switched on, and loading it into the same objects has to
    // switch auto off again.
    const { saveData } = FubenProxy.instance;
    sea.auto = true;
    FubenProxy.instance.loadData = saveData;
    expect(sea.auto).toBe(false);
});

test("a privilege makes the ambush cheaper, at most free: a price below that would keep the player out", () => {
    const ambush = FubenProxy.instance.getVO(Dungeon.FJZ);
    const saved = vi.spyOn(VipProxy.instance, "getParam");
    // The spy returned by mockReturnValue is truthy, so the expression yields needEnergy. From the
    // 12 in the table, 12 - 2 gives 10, while 12 - 15 stops at 0.
    expect([2, 15].map(energy => saved.mockReturnValue(energy) && ambush.needEnergy)).toEqual([10, 0]);
});

test("privileges bring more steps in the maze and more challengers", () => {
    const { DXC, DJT } = Dungeon;
    const most = () => [FubenProxy.instance.getVO(DXC).maxNum, FubenProxy.instance.getVO(DJT).maxResetNum];
    // The limits are read once before the privilege is mocked, to compare the same getters
    // afterwards.
    const before = most();
    vi.spyOn(VipProxy.instance, "getParam").mockReturnValue(3);
    expect(most()).toEqual(before.map(count => count + 3));
});

test("prices rise with use and stay at the last", () => {
    const climb = FubenProxy.instance.getVO(Dungeon.BLC);
    // The price comes as a function because it has to be read anew after each change of curNum.
    const prices = (dungeon: FubenNumVO, price: () => number) =>
        [0, 1, 2, 3].map(used => {
            dungeon.curNum.setv(used);
            return price();
        });
    // Uses 0, 1 and 2 pick 10, 20 and 30 from the row; use 3 is past the end and stays at 30.
    expect(prices(climb, () => climb.curPrice)).toEqual([10, 20, 30, 30]);
    const survival = FubenProxy.instance.getVO(Dungeon.LFZD);
    // Here the first entry is free, so the list 5, 8 begins to count at the second.
    expect(prices(survival, () => survival.enterPrice)).toEqual([0, 5, 8, 8]);
});

test("the maze counts steps and closes after its last open layer", () => {
    const maze = FubenProxy.instance.getVO(Dungeon.DXC);
    expect([maze.status, maze.countNeed(0, 0), maze.isAllFinish]).toEqual(["30/30", 10, false]);
    // Layer 2 has open 0, so finishing the elements of layer 1 finishes the whole maze.
    for (const element of maze.list) element.status.setv(1);
    expect([maze.percent, maze.isAllFinish]).toEqual([100, true]);
    // Entering the layer that is not open gives no elements; the maze is then not finished, and
    // the place of the element states in the record is null.
    maze.activeLayer(2);
    expect([maze.list.length, maze.isAllFinish, maze.saveData[4]]).toEqual([0, false, null]);
});
