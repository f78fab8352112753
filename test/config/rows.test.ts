import { afterAll, afterEach, expect, test, vi } from "vitest";
import { DropInforVO } from "../../src/config/goods/DropInforVO";
import { EquipInforVO } from "../../src/config/goods/EquipInforVO";
import { RefineCostData } from "../../src/config/goods/RefineCostData";
import { ActivityInforVO } from "../../src/config/pay/ActivityInforVO";
import { Vip_Func_Infor_VO } from "../../src/config/pay/Vip_Func_Infor_VO";
import { FarwarInforVO } from "../../src/config/union/FarwarInforVO";
import { Random } from "../../src/engine/Random";
import { TimeProxy } from "../../src/net/clock/TimeProxy";

const random = vi.spyOn(Random, "next");
afterEach(() => random.mockReset());
afterAll(() => random.mockRestore());

test.each([
    { case: "without repetition gives each entry once", amount: 3, repeat: 0, ids: [1, 2, 3] },
    { case: "leaves out draws that find nothing", amount: 5, repeat: 0, ids: [1, 2, 3] },
    { case: "with repetition draws as often as asked", amount: 5, repeat: 1, ids: [1, 1, 1, 1, 1] },
    { case: "gives the sure reward last, also without draws", amount: 0, repeat: 0, reward: "9&5&5", ids: [9] },
])("a drop $case", ({ ids, ...row }) => {
    const log = vi.spyOn(console, "log").mockReturnValue();
    random.mockReturnValue(0);
    const drop = new DropInforVO({ id: 7, list: "10&1&1&1;10&2&1&1;10&3&1&1", ...row });
    expect(drop.countReward().map(reward => reward.id)).toEqual(ids);
    expect(drop.dropArr).toHaveLength(3);
    expect(log).toHaveBeenCalledTimes(Math.max(0, row.repeat ? 0 : row.amount - 3));
    log.mockRestore();
});

test.each([
    { drawn: 0, good: 1 },
    { drawn: 1 / 11, good: 2 },
    { drawn: 0.999, good: 2 },
])("a drop entry without weight comes only on the lowest draw ($drawn)", ({ drawn, good }) => {
    random.mockReturnValueOnce(drawn).mockReturnValue(0);
    expect(new DropInforVO({ id: 7, amount: 1, list: "0&1&1&1;10&2&1&1" }).countReward()[0].id).toBe(good);
});

test.each([
    { drawn: 0.59, count: 1 },
    { drawn: 0.6, count: 2 },
    { drawn: 0.9, count: 3 },
])("refining rolls $count attributes on $drawn", ({ drawn, count }) => {
    random.mockReturnValue(drawn);
    expect(new RefineCostData("2001&1&50&60&30&10").randNum).toBe(count);
});

test("equipment rolls from one range for each quality, whatever its label column says", () => {
    const equip = new EquipInforVO({ id: 1, label: 1, body: 1, att_list: "4|1&2|3&4;7|0.5&1|1&1.5" });
    expect(equip.isEquip).toBe(true);
    expect(equip.list.map(ranges => ranges.map(({ id, min, max }) => [id, min, max]))).toEqual([
        [
            [4, 1, 2],
            [4, 3, 4],
        ],
        [
            [7, 0.5, 1],
            [7, 1, 1.5],
        ],
    ]);
});

test.each([
    { now: "2030/01/30 23:59:59.999", open: false },
    { now: "2030/01/31 00:00:00", open: true },
    { now: "2030/02/01 23:59:59", open: true },
    { now: "2030/02/02 00:00:00", open: false },
])("an activity is open from its first to its last day: $now", ({ now, open }) => {
    TimeProxy.instance.cur.stamp = Date.parse(now);
    const dates = { id: 1, label: "x", start: "2030/01/31", end: "2030/02/01" };
    expect(new ActivityInforVO(dates).isOpen).toBe(open);
    expect(new ActivityInforVO({ ...dates, end: "soon" }).isOpen).toBe(false);
});

test.each([
    { args: "0&0&5&5", levels: [3] },
    { args: "5&5", levels: [1] },
])("a VIP function $args is new at level $levels", ({ args, levels }) => {
    const row = new Vip_Func_Infor_VO({ id: 1, arg_list: args });
    expect([1, 2, 3, 4].filter(level => row.checkNew(level))).toEqual(levels);
});

test("the enemies of a guild-war stage stand by rank: bosses, then the highest roles", () => {
    const record = (role: number, boss: number) => `${role}&100&1&1&1&0&0&0&0&0&0&0&1&1&1&0&0&${boss}`;
    const stage = new FarwarInforVO({
        id: 1,
        gather_list: "1&2",
        att_list: [record(101, 0), record(105, 0), record(103, 1)].join(";"),
        wave_list: "5H101&3",
        pos: "1&2",
        bg: 1,
    });
    expect(stage.attArr.map(enemy => enemy.id)).toEqual([103, 105, 101]);
});
