/*
 * Drives the town's services on a freshly started model and checks the numbers, saves and messages
 * they give. A test usually puts state into a shared proxy, by a saved form or by single fields,
 * then moves it on with a reset, a daily refresh or offline counting, and reads the outcome back.
 * Since the proxies are reached through static instances, each step builds on what the last one
 * left, so the order inside a test matters.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Counter } from "../../../src/config/ids/Counter";
import { TaskGoal } from "../../../src/config/ids/Progress";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { VipProxy } from "../../../src/model/pay/VipProxy";
import { TaskProxy } from "../../../src/model/task/TaskProxy";
import { CollectProxy } from "../../../src/model/town/CollectProxy";
import { ConsultProxy } from "../../../src/model/town/ConsultProxy";
import { DigProxy } from "../../../src/model/town/DigProxy";
import { DivineTokenProxy } from "../../../src/model/town/DivineTokenProxy";
import { EscortEventData } from "../../../src/model/town/EscortEventData";
import { EscortProxy } from "../../../src/model/town/EscortProxy";
import { GenProxy } from "../../../src/model/town/GenProxy";
import { PracticeProxy } from "../../../src/model/town/PracticeProxy";
import { TavernBuyProxy } from "../../../src/model/town/TavernBuyProxy";
import { WantedProxy } from "../../../src/model/town/WantedProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { world } from "../../worlds/features";
import { startModel } from "../../worlds/model";

let said: string[];

beforeEach(async () => {
    ({ said } = await startModel({ tables: world(6, 3) }));
    // startNew already sees stage 5 here, and the second call puts 5 back in case startNew has set
    // another.
    HellProxy.instance.cur.setv(5);
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(5);
});

afterEach(() => void vi.restoreAllMocks());

const troubles = () => said.filter(line => line.startsWith("trouble"));

test("consulted heroes count for the rewards of their main attribute", () => {
    ConsultProxy.instance.loadData = "101&103&999";
    expect(ConsultProxy.instance.numList).toEqual([1, 0, 1]);
    expect(ConsultProxy.instance.splitList[0].slice(0, 2).map(hero => hero.baseInfo.id)).toEqual([115, 114]);
    // row 2 asks for two of the third kind, row 3 for three of the first; none is reached
    expect(CollectProxy.instance.list.some(row => row.isComplete)).toBe(false);
    ConsultProxy.instance.numList[2] = 2;
    expect(CollectProxy.instance.list[0].baseInfo.id).toBe(2);

    expect(ConsultProxy.instance.canGet).toBe(false);
    GoodProxy.instance.addItem(3102, 5, false);
    expect(ConsultProxy.instance.canGet).toBe(false);
});

test("a general task is shorter for friends, pays when it is done, and comes back until its limit", () => {
    const { instance } = GenProxy;
    const task = instance.getVO(1)!;
    vi.spyOn(VipProxy.instance, "getParam").mockReturnValue(15);
    // With 15 as the parameter the task needs 43. From 40 a step of 2 reaches 42 and pays nothing;
    // 6 more would make 48, but progress stops at 43 and one finish is counted.
    expect(task.totalNum).toBe(43);
    task.curNum.setv(40);
    expect(task.addProcess(2)).toBeNull();
    expect(task.addProcess(6)!.length).toBeGreaterThan(0);
    expect([task.curNum.v, task.finishNum.v]).toEqual([43, 1]);

    task.active.setv(2);
    task.finishNum.setv(2);
    instance.getVO(2)!.curNum.setv(7);
    // Twenty resets rather than one, so that a lucky draw can hardly hide a task that comes back
    // after its limit.
    for (let i = 0; i < 20; i++) {
        instance.reset();
        expect([instance.curList.length, task.isActive]).toEqual([3, false]);
    }
    expect([task.curNum.v, instance.getVO(2)!.curNum.v]).toEqual([0, 7]);

    // the higher bonus completes tasks that are running; they are paid before the board changes
    vi.mocked(VipProxy.instance.getParam).mockReturnValue(90);
    // At 90 the 7 steps of task 2 are enough, so reset books one finish and empties it; task 1 has
    // no steps and stays at 2.
    instance.reset();
    expect([instance.getVO(2)!.finishNum.v, instance.getVO(2)!.curNum.v, task.finishNum.v]).toEqual([1, 0, 2]);
});

test("a dig ends once, also while the lord is away", () => {
    const { instance } = DigProxy;
    instance.start();
    expect([instance.hasDot, instance.time.v]).toEqual([false, 3600]);
    // The second call finds no dig left to end, so there is one message, not two.
    for (let i = 0; i < 2; i++) instance.countOffline(3600);
    expect([instance.hasDot, instance.saveData, troubles().length]).toEqual([true, "0&1", 1]);
});

test("after boards without luck a searched hero is sure to come", () => {
    const { instance } = DivineTokenProxy;
    const board = () => instance.saveData!.split("|").filter(row => row.endsWith("&1"));
    // Three boards without luck are the most: the next one has entry 101 on it, and the count
    // falls back to 0.
    instance.markVO.cur.setv(3);
    instance.resetList();
    expect([instance.markVO.cur.v, board().length, instance.getVO(101)!.isActive]).toEqual([0, 6, true]);
    for (let i = 0; i < 10; i++) {
        const before = instance.markVO.cur.v;
        instance.resetList();
        // Below 3 the outcome is open, so both are allowed: a hit sets the count to 0, a miss
        // turns 1 into 2. The case of 3 is checked above.
        if (before < 3) expect(instance.markVO.cur.v).toBe(instance.getVO(101)!.isActive ? 0 : before + 1);
    }
    expect(instance.curList).toHaveLength(3);
    expect(instance.getWeightVO(0, [instance.getVO(104)!])).toBe(instance.getVO(104));
    instance.getVO(108)!.rate.setv(98.5);
    instance.getVO(108)!.add(3);
    expect(instance.getVO(108)!.rate.v).toBe(100);
});

test("escorts arrive with what the road has left, and only those under way outlast the day", () => {
    const { instance } = EscortProxy;
    const [first, second, third] = instance.list;
    for (const escort of [first, second]) {
        escort.status.setv(1);
        escort.time.setv(590);
    }
    third.status.setv(2);
    // The second number is the time at which an event strikes, the third the percentage lost. At
    // 590 only the event at 5 has passed, costing 0; after 30 more the time is 620, past 600, and
    // 15 is lost.
    first.affair = [new EscortEventData(0, 5, 0), new EscortEventData(1, 600, 15)];
    first.teamArr = [105];
    expect([first.reducePer, instance.hasHero(105)]).toEqual([0, true]);
    instance.countOffline(30);
    expect([first.time.v, first.isArrive, first.reducePer, troubles().length]).toEqual([620, true, 15, 1]);
    expect(first.affairStr).toContain("遇到暴雨，损失15%");
    // Status 1 outlasts the day, also for a run that has arrived but is not yet collected; status
    // 2 goes back to 0.
    instance.dailyRefresh();
    expect([first, second, third].map(escort => escort.status.v)).toEqual([1, 1, 0]);

    instance.updateOpen();
    MarkProxy.instance.addValue(Counter.ESCORTS, 5);
    expect(instance.hasDot).toBe(true);
    for (const escort of [first, second]) escort.status.setv(2);
    expect(instance.hasDot).toBe(false);
});

test("a collected run has no events and no team after a load", () => {
    // A run is saved as three numbers, its events and its team, parted by underscores. Splitting
    // an empty part gives one empty piece in JavaScript, which must not turn into an event or a
    // hero.
    const places = "1&2&0__;".repeat(5);
    EscortProxy.instance.loadData = `${places}99&1&5_0&5&0_105`;
    const [first, , , , , gone] = EscortProxy.instance.list;
    expect([first.affair, first.teamArr, gone.status.v, EscortProxy.instance.hasHero(105)]).toEqual([[], [], 0, false]);
});

test("a hero learns for the minutes left of his stay, and leaves it at the lord's level", () => {
    const { instance } = PracticeProxy;
    for (const id of [101, 102]) HeroProxy.instance.addEmploy(id);
    LordProxy.instance.vo.level.setv(20);
    const [first, second] = instance.list;
    const hero = LordProxy.instance.vo.hero.getVO(101)!;
    hero.level.setv(10);
    first.setHero(hero);
    expect(first.curExp.v).toBe(58);
    // 90 seconds of the stay are left, so of the 5 minutes only 1.5 count: 58 a minute gives 87.
    first.curSec.setv(instance.maxSec - 90);
    const exp = hero.curExp.v;
    instance.countOffline(5);
    expect([hero.curExp.v - exp, first.hasHero, troubles()]).toEqual([87, false, ["trouble:英雄101修炼结束"]]);

    // At the lord's level of 20 the stay ends even when countOffline gets no amount.
    hero.level.setv(20);
    second.setHero(hero);
    instance.countOffline();
    expect([second.hasHero, troubles().length]).toEqual([false, 2]);
    MarkProxy.instance.addValue(Counter.PRACTICE_LEVELS, 9);
    expect([instance.level, instance.isMaxLevel, instance.list.every(place => place.isOpen)]).toEqual([5, true, true]);
});

test("the wanted board never repeats a task and takes exactly what it asks for", () => {
    const { instance } = WantedProxy;
    vi.spyOn(VipProxy.instance, "getParam").mockReturnValue(2);
    instance.dailyRefresh();
    expect(new Set(instance.list.map(task => task.baseInfo)).size).toBe(6);

    instance.loadData = [
        [2, 1, 0, []],
        [3, 1, 0, []],
        [1, 1, 0, [105]],
    ];
    const [hunt, tower, timed] = instance.list;
    // With 4 in stock both tasks still lack something, and each check drops 1. After 3 more the
    // tower drops nothing; finishing the hunt leaves 2 of the 7 added here, and the tower task
    // shows that same 2.
    GoodProxy.instance.addItem(1100, 4, false);
    expect([instance.checkMission(2), instance.checkDJT()].map(drops => drops.map(drop => drop.amount))).toEqual([[1], [1]]);
    expect(instance.checkMission(3)).toEqual([]);
    GoodProxy.instance.addItem(1100, 3, false);
    expect([hunt.isComplete, instance.checkDJT().length]).toEqual([true, 0]);
    hunt.handleFinish();
    expect([GoodProxy.instance.getNum(1100), tower.curProcess]).toEqual([2, 2]);
    instance.countOffline(99);
    expect([timed.curProcess, timed.isComplete]).toEqual([60, true]);
});

test("vassals who are under way at midnight are paid, and free again", () => {
    const { instance } = WantedProxy;
    instance.loadData = [
        [1, 1, 20, [105]],
        [2, 1, 0, []],
    ];
    // Read before the refresh, which deals a new board and may put another task in first place.
    const [{ id, amount }] = instance.list[0].baseInfo.rewardArr;
    const before = GoodProxy.instance.getNum(id);
    const done = vi.spyOn(TaskProxy.instance, "setFinish");
    // The run with hero 105 stands at 20, yet it is paid in full; the second task has nobody sent
    // and gives neither a finish nor a message.
    instance.dailyRefresh();
    expect([GoodProxy.instance.getNum(id) - before, instance.hasHero(105)]).toEqual([amount, false]);
    expect(done.mock.calls).toEqual([[TaskGoal.WANTED]]);
    expect(troubles()).toHaveLength(1);
});

test("the tavern sells by the day of the week", () => {
    // Month 4 is May, and 12 May 2030 is a Sunday, day 0; so list 0 is open and list 1 shut.
    TimeProxy.instance.cur.stamp = new Date(2030, 4, 12).getTime();
    expect([0, 1].map(day => TavernBuyProxy.instance.getList(day).map(offer => offer.isOpen))).toEqual([
        [true, true],
        [false, false],
    ]);
});
