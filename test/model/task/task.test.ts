/*
 * Checks the kinds of goals: achievements, daily tasks with their chests, the goals of the first
 * seven days, and the main chain of tasks. Deeds reach them by a direct report, by an event, or
 * through the lord's state and the counters that a goal reads. The tables of world(12) are
 * extended with a few rows, and a new game is started on them before each test. Results are read
 * from the proxies, from the messages in said and from the red dot events collected in events.
 */
import { beforeEach, expect, test } from "vitest";
import { DefineData } from "../../../src/config/DefineData";
import { Counter } from "../../../src/config/ids/Counter";
import { Feature } from "../../../src/config/ids/Feature";
import { Good } from "../../../src/config/ids/Good";
import { DailyGoal, type Honor, HonorGoal, SevenGoal, TaskGoal } from "../../../src/config/ids/Progress";
import { TaskInforVO } from "../../../src/config/progress/TaskInforVO";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { VipProxy } from "../../../src/model/pay/VipProxy";
import { DailyBoxProxy } from "../../../src/model/task/DailyBoxProxy";
import { DailyProxy } from "../../../src/model/task/DailyProxy";
import { HonorProxy } from "../../../src/model/task/HonorProxy";
import { SevenProxy } from "../../../src/model/task/SevenProxy";
import { TaskProxy } from "../../../src/model/task/TaskProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { UnlockProxy } from "../../../src/model/unlock/UnlockProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { world } from "../../worlds/features";
import { startModel } from "../../worlds/model";

let said: string[];
let events: string[];

beforeEach(async () => {
    const tables = world(12);
    // Rows are added to the lists of world(12) and do not replace them. The diviner test needs the
    // counter with its maximum of 1 and the price of 100.
    ({ said } = await startModel({
        tables: {
            ...tables,
            mark: [...tables.mark!, { id: Counter.FIRST_TEN_DRAW, max: 1 }],
            define: [...tables.define!, { key: "DIVINE_BUY_TEN", value: "100" }],
            honor,
        },
    }));
    StoreProxy.instance.startNew();
    // The list is emptied and the listener added after the new game has begun, so refreshes during
    // the start do not enter the counts below.
    events = [];
    EventManager.addListener(EventName.REFRESH_RED_DOT, ({ type }) => events.push(type));
});

/**
 * It may stand below beforeEach because the callback runs only after the whole module has been
 * evaluated. Row 2 names row 1 in open and so becomes visible after it. Rows 4 and 6 carry an
 * argument that narrows what counts.
 */
const honor = [
    { id: 1, func_type: 102, total: 2, reward: 1, name: "税吏" },
    { id: 2, func_type: 102, total: 5, reward: 1, name: "税官", open: 1 },
    { id: 3, func_type: 106, total: 500, reward: 1, name: "财主" },
    { id: 4, func_type: 405, func_arg: "3", total: 1, reward: 1, name: "来电" },
    { id: 5, func_type: 202, total: 30, reward: 1, name: "名扬" },
    { id: 6, func_type: 303, func_arg: "1", total: 3, reward: 1, name: "将星" },
];
const getHonor = (id: Honor) => HonorProxy.instance.getVO(id)!;

test("reports count for every achievement of their type until it is complete, which is told once", () => {
    // Three reports fill achievement 1 at its total of 2 and bring achievement 2 to 3 of 5. The
    // 1000 ingots are held at 500. The third tax report must not announce achievement 1 again.
    for (let i = 0; i < 3; i++) HonorProxy.instance.addProcess(HonorGoal.TAX);
    GoodProxy.instance.addItem(Good.INGOT, 1000, false);
    expect([1, 2, 3].map(id => getHonor(id).amount.v)).toEqual([2, 3, 500]);
    expect(said.filter(line => line.startsWith("topText"))).toEqual([
        'topText:<font color="plain">达成内政成就：</font>税吏',
        'topText:<font color="plain">达成内政成就：</font>财主',
    ]);
});

test("an achievement with arguments counts only reports that bring them", () => {
    // Argument 4 is not the 3 that the row asks for, and a report without arguments does not match
    // either.
    HonorProxy.instance.addProcess(HonorGoal.PHONE_CALL, [4]);
    HonorProxy.instance.addProcess(HonorGoal.PHONE_CALL);
    expect(getHonor(4).amount.v).toBe(0);
    HonorProxy.instance.addProcess(HonorGoal.PHONE_CALL, [3]);
    expect(getHonor(4).isComplete).toBe(true);
});

test("levels and stars are read from the lord's state", () => {
    LordProxy.instance.vo.level.setv(30);
    MissionProxy.instance.getVO(1)!.addStar(3);
    // The amount stays 0 while the goal is complete, because completion is worked out from the
    // level and the stars and not from counted reports.
    expect([5, 6].map(id => [getHonor(id).isComplete, getHonor(id).amount.v])).toEqual([
        [true, 0],
        [true, 0],
    ]);
});

test("a claimed achievement gives way to the one that follows it", () => {
    const shown = () => HonorProxy.instance.getList(1).map(one => one.baseInfo.id);
    expect(shown()).toEqual([1, 3]);
    // Status 1 marks a reward as claimed. Achievement 2 then takes the place of 1, whereas 3 has
    // no follower and stays in the list after its claim.
    getHonor(1).status.setv(1);
    expect(shown()).toEqual([2, 3]);
    getHonor(3).status.setv(1);
    expect(shown()).toEqual([2, 3]);
});

test("a finished daily task gives its points once, which open chests and are VIP experience", () => {
    // Two missions do not finish the task, so there are neither points nor an event. The next five
    // finish it, and the extra report and the unknown id 99 add nothing. With the two other tasks
    // that makes 30 points and three events.
    DailyProxy.instance.addProcss(DailyGoal.MISSION, 2);
    expect([DailyProxy.instance.total, events.length]).toEqual([0, 0]);
    DailyProxy.instance.addProcss(DailyGoal.MISSION, 5);
    DailyProxy.instance.addProcss(DailyGoal.MISSION);
    DailyProxy.instance.addProcss(99 as DailyGoal);
    for (const id of [DailyGoal.SAVE, DailyGoal.HERO_LEVEL]) DailyProxy.instance.addProcss(id, 3);
    const chests = DailyBoxProxy.instance.list.map(box => box.canGet);
    expect([DailyProxy.instance.total, VipProxy.instance.curExp, events.length, chests]).toEqual([30, 30, 3, [true, false, false, false]]);
});

test("the seven days count battles while they last", () => {
    const { list, markVO } = SevenProxy.instance;
    const kill = (camp: number) => EventManager.dispatchEvent(EventName.ROLE_DEAD, { camp });
    // Deaths in camp 1 count and the one in camp 0 does not, which gives 2.
    for (const camp of [1, 0, 1]) kill(camp);
    SevenProxy.instance.addProcess(SevenGoal.VIP_EXP, 600);
    expect(list.map(goal => [goal.amount.v, goal.sortIndex])).toEqual([
        [2, 68],
        [0, 1],
        [0, 1],
        [3, 0],
    ]);
    // Time away equal to the counter's maximum uses up the seven days at once. A kill after that
    // is no longer counted, and nothing is left to save.
    SevenProxy.instance.countOffline(markVO.maxNum);
    kill(1);
    expect([list[0].amount.v, SevenProxy.instance.saveData]).toEqual([2, null]);
});

test("the main chain goes from task to task and ends with its last", () => {
    const { instance } = TaskProxy;
    const state = () => [instance.curTaskInfo?.id, instance.isComplete, instance.isEnd];
    // A deed that the current task does not ask for leaves it unfinished, though a red dot refresh
    // is still sent.
    instance.setFinish(TaskGoal.HERO_SKILL);
    expect([state(), events.length]).toEqual([[1, false, false], 1]);
    instance.setFinish(TaskGoal.SHOP);
    expect(state()).toEqual([1, true, false]);
    instance.handleNext();
    expect(state()).toEqual([2, false, false]);
    // The escort task is fulfilled through the counter alone, without a call of setFinish.
    MarkProxy.instance.addValue(Counter.ESCORTS);
    expect(state()).toEqual([2, true, false]);
    // a task stays complete although the daily counter is reset
    instance.setFinish(TaskGoal.ESCORT);
    MarkProxy.instance.dailyRefresh();
    expect(state()).toEqual([2, true, false]);
    // Two steps lead from task 2 past 3 to 4, where isEnd is already true.
    for (let i = 0; i < 2; i++) instance.handleNext();
    expect(state()).toEqual([4, false, true]);
    // An id without a task leaves no current task and reads as the end of the chain, yet the
    // record is saved back unchanged.
    instance.loadData = "77&1";
    expect([state(), instance.saveData]).toEqual([[undefined, false, true], "77&1"]);
});

test("what is done while a reward waits to be claimed counts for the next task, but not for the one after it", () => {
    const { instance } = TaskProxy;
    // A short chain of four replaces the configured one, with ids 1 to 4 that each point to the
    // next. SHOP stands at 2 and 4, so a deed counted for the wrong task would show.
    instance.configs = [TaskGoal.HELL_FLOOR, TaskGoal.SHOP, TaskGoal.WANTED, TaskGoal.SHOP].map(
        (func_type, i) => new TaskInforVO({ id: i + 1, next_id: i + 2, func_type, func_arg: 1, reward: 1, guide: "" }),
    );
    const state = () => [instance.curTaskInfo?.id, instance.isComplete, instance.nextStep?.id];
    // Task 1 is still open, so this visit to the shop is not kept for task 2: once task 1 is
    // complete, the next step is 2 and not 3.
    instance.setFinish(TaskGoal.SHOP);
    expect(state()).toEqual([1, false, 1]);
    HellProxy.instance.cur.setv(2);
    expect(state()).toEqual([1, true, 2]);
    // Now the reward of task 1 waits. The shop counts for task 2 in advance and moves the next
    // step to 3, but WANTED belongs to the task after it and is lost.
    for (const deed of [TaskGoal.SHOP, TaskGoal.WANTED]) instance.setFinish(deed);
    expect(state()).toEqual([1, true, 3]);
    // What was done in advance must survive saving and loading, so task 2 is complete as soon as
    // it begins.
    instance.loadData = instance.saveData;
    instance.handleNext();
    expect(state()).toEqual([2, true, 3]);
    // Task 3 begins unfinished, which shows that the earlier WANTED was not remembered.
    instance.handleNext();
    expect(state()).toEqual([3, false, 3]);
});

test("a newcomer who can pay for his first ten draws is led to the diviner until he has made them", () => {
    const { instance } = TaskProxy;
    instance.configs = [TaskGoal.SHOP, TaskGoal.DIVINE_OPENED, TaskGoal.SHOP].map(
        (func_type, i) => new TaskInforVO({ id: i + 1, next_id: i + 2, func_type, reward: 1, guide: "" }),
    );
    const next = () => instance.nextStep?.id;
    // Exactly the price of ten draws is given. That alone does not redirect the player, since the
    // payment feature is still closed.
    GoodProxy.instance.addItem(Good.INGOT, DefineData.DIVINE_BUY_TEN.v, false);
    expect(next()).toBe(1);
    // One past the floor named in openID opens payment, and the next step jumps to the diviner
    // although task 1 is unfinished.
    HellProxy.instance.cur.setv(UnlockProxy.instance.getVO(Feature.PAYMENT)!.baseInfo.openID + 1);
    expect(next()).toBe(2);
    // One ingot short of the price, the lead falls back to the current task at once.
    GoodProxy.instance.useItem(Good.INGOT, 1, false);
    expect(next()).toBe(1);
    GoodProxy.instance.addItem(Good.INGOT, 1, false);
    // With the ingots back, the counter at its maximum of 1 is the one thing that has changed, and
    // it ends the lead for good reason: the ten draws are made.
    MarkProxy.instance.addValue(Counter.FIRST_TEN_DRAW);
    expect(next()).toBe(1);
    // the goal was reached before the task began, so the task is skipped
    instance.handleNext();
    expect([instance.isComplete, next()]).toEqual([true, 3]);
});
