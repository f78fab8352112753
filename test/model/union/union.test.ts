/*
 * Follows a player's union through its members, tasks, war and shop, on a model in which the lord
 * has just joined. Membership acts as a switch: task progress counts only while it is on, but
 * leaving must not wipe what was taken or bought. War rewards clear with the day and shop goods
 * turn with the week, so those tests first set the finished stages or the clock stamps and then
 * call the refresh.
 */
import { beforeEach, expect, test } from "vitest";
import { UnionGoal } from "../../../src/config/ids/Progress";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { FarwarProxy } from "../../../src/model/union/FarwarProxy";
import { UnionData } from "../../../src/model/union/UnionData";
import { UnionProxy } from "../../../src/model/union/UnionProxy";
import { UnionShopProxy } from "../../../src/model/union/UnionShopProxy";
import { UnionTaskProxy } from "../../../src/model/union/UnionTaskProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { AccountVO } from "../../../src/net/store/AccountVO";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { world } from "../../worlds/features";
import { startModel } from "../../worlds/model";

let said: string[];

const member = (uid: number, level: number, merit = 0) => ({
    ...{ uid, level, merit, nickname: `成员${uid}`, battlerate: 10, time: "2030-05-01 12:00:00", extra: "[101]" },
});

beforeEach(async () => {
    ({ said } = await startModel({ tables: world(3) }));
    StoreProxy.instance.startNew();
    LordProxy.instance.setUnion(true);
});

test("a union knows its level, its leader and its members", () => {
    const members = [member(1, 1), member(2, 2), member(3, 3, 4)];
    const union = new UnionData({
        ...{ union_id: 5, unionname: "义军", exp: 200, notice: "", create_time: "2030-04-01 10:00:00", applyNum: 0, members },
    });
    UnionProxy.instance.data = union;
    // The key is removed, not set to undefined, so the update carries no extra; member 3 must keep
    // the [101] parsed earlier, while member 4 is added as new.
    const { extra: _, ...promoted } = member(3, 2, 4);
    union.updateMembers([promoted, member(4, 2)]);
    expect(UnionProxy.instance.curInfo.level).toBe(3);
    expect([union.leaderName, union.createTime, union.isMaxTwo, union.members.length]).toEqual(["成员1", "2030-04-01", true, 4]);
    // Merit weighs more than rank: 4 merit gives member 3 an index of 40, while the leader without
    // merit has 9.
    expect(union.members.map(one => one.sortIndex)).toEqual([9, 8, 40, 8]);
    expect(union.getMember(3)?.extra).toEqual([101]);
});

test("union tasks count only for members and tell once that they are done", () => {
    const { instance } = UnionTaskProxy;
    // 4 + 3 would be 7, but the amount stops at 5; the last 1 changes nothing and brings no second
    // message.
    for (const count of [4, 3, 1]) instance.addProcess(UnionGoal.HERO_TRIAL, count);
    LordProxy.instance.setUnion(false);
    instance.addProcess(UnionGoal.TRAINING);
    expect([instance.getVO(6)!.amount.v, instance.getVO(7)!.amount.v, instance.hasDot]).toEqual([5, 0, true]);
    expect(said.filter(line => line.startsWith("topText"))).toEqual(["topText:完成军团任务：任务6"]);
});

test("the war shows who fights where and what is won", () => {
    const { instance } = FarwarProxy;
    const account = { channel: 0, age: 20, username: "", password: "", uid: 7, access_lv: 0 };
    StoreProxy.instance.cache.account = new AccountVO(account);
    // Places are held by uid as text, while the account's uid is a number: the player's own 7
    // leaves stage 1 open, 8 locks stage 2, and an empty place is free.
    instance.updateLock(["7", "8", ""]);
    instance.updateFinish([2, 5]);
    expect(instance.list.map(stage => [stage.isLock, stage.isFinish])).toEqual([
        [false, false],
        [true, true],
        [false, false],
        [false, false],
        [false, true],
    ]);
    expect(instance.rewards.map(reward => reward.canGet)).toEqual([true, true, false]);
    for (const reward of instance.rewards.slice(0, 2)) reward.status.setv(1);
    expect([instance.canGet, instance.saveData]).toEqual([false, "1&2"]);
    // If only the taken marks were cleared, the two finished stages would offer their rewards
    // again; so the finishes go too.
    instance.dailyRefresh();
    expect([instance.canGet, instance.saveData]).toEqual([false, null]);
});

test("whoever leaves his guild and comes back has taken and bought what he had", () => {
    const [chest] = FarwarProxy.instance.rewards;
    const [offer] = UnionShopProxy.instance.list;
    chest.status.setv(1);
    offer.cur.setv(2);
    LordProxy.instance.setUnion(false);
    // The save is written and read while the lord is outside, so both holders must keep their
    // state without a union. The load fills the same chest and offer objects.
    StoreProxy.instance.loadData = StoreProxy.instance.saveData;
    LordProxy.instance.setUnion(true);
    expect([chest.hasGet, offer.cur.v]).toEqual([true, 2]);
});

test.each([
    // 17 May 2030 is a Friday
    { away: "from Friday to Saturday", from: [5, 17], to: [5, 18], isNew: true },
    { away: "from Saturday to Sunday", from: [5, 18], to: [5, 19], isNew: false },
    { away: "from Sunday to Friday", from: [5, 19], to: [5, 24], isNew: false },
    { away: "from Friday to Monday", from: [5, 17], to: [5, 20], isNew: true },
    { away: "from Saturday to Saturday", from: [5, 18], to: [5, 25], isNew: true },
    { away: "from Monday to a Monday of the next month", from: [5, 20], to: [6, 17], isNew: true },
    { away: "from Sunday to Tuesday over the end of the month", from: [6, 30], to: [7, 2], isNew: false },
])("$away: the guild's shop has new goods: $isNew", ({ from, to, isNew }) => {
    const time = TimeProxy.instance;
    const [offer] = UnionShopProxy.instance.list;
    offer.cur.setv(1);
    // Goods turn when a Saturday has begun since the record. The two minutes from Friday 23:59 to
    // Saturday 0:01 are enough, while Sunday to Friday holds no Saturday and keeps what was
    // bought.
    time.record.stamp = new Date(2030, from[0] - 1, from[1], 23, 59).getTime();
    time.cur.stamp = new Date(2030, to[0] - 1, to[1], 0, 1).getTime();
    UnionShopProxy.instance.dailyRefresh();
    expect(offer.cur.v).toBe(isNew ? 0 : 1);
});
