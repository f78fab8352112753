/*
 * Checks how passing time becomes new days, ended countdowns and credit for absence. A test moves
 * game.now alone for a page that sleeps, or calls game.pass for one that runs; replies from the
 * server then bring the stamp that TimeProxy measures against, and the holders of saved sections
 * are told the seconds or minutes. Replies come later than the frame that asks, so their effects
 * are polled for or awaited. Remainders must survive each of these steps, or the totals fall
 * short.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Countdown } from "../../src/config/ids/Countdown";
import { EventManager, type GameEvent } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { SaveMark } from "../../src/core/scene/SaveMark";
import { SceneID } from "../../src/core/scene/SceneID";
import { TimeData } from "../../src/core/utils/TimeData";
import { Time } from "../../src/engine/Time";
import type { TimedHolder } from "../../src/model/Holder";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { TownProxy } from "../../src/model/town/TownProxy";
import { WantedProxy } from "../../src/model/town/WantedProxy";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { sections } from "../../src/net/store/sections";
import { stopServers } from "../server/start";
import { offline, online, register, reload } from "../worlds/online";

afterEach(() => {
    vi.unstubAllGlobals();
    stopServers();
});

const HOUR = 3600_000;
/**
 * Noon keeps the stamp far from midnight, so the date alone decides.
 */
const day = (text: string): number => TimeData.parse(`${text} 12:00:00`);

// Weeks begin on Monday. A change of month counts as a new week too: 30 June 2026 is a Tuesday,
// and the next day still gives true. Going back gives neither.
test.each([
    { case: "Saturday to Monday", record: "2026-05-09", cur: "2026-05-11", week: true, month: false },
    { case: "Monday to Sunday", record: "2026-05-11", cur: "2026-05-17", week: false, month: false },
    { case: "Sunday to Monday", record: "2026-05-10", cur: "2026-05-11", week: true, month: false },
    { case: "Friday to the next Saturday", record: "2026-05-08", cur: "2026-05-16", week: true, month: false },
    { case: "the last day of a month to the first", record: "2026-06-30", cur: "2026-07-01", week: true, month: true },
    { case: "new year", record: "2026-12-31", cur: "2027-01-01", week: true, month: true },
    { case: "back over new year", record: "2027-01-01", cur: "2026-12-31", week: false, month: false },
    { case: "the same day", record: "2026-05-10", cur: "2026-05-10", week: false, month: false },
])("from $case: a new week $week, a new month $month", async ({ record, cur, week, month }) => {
    await offline();
    const time = TimeProxy.instance;
    time.record.stamp = day(record);
    time.cur.stamp = day(cur);
    expect([time.isNextWeek, time.isNextMonth]).toEqual([week, month]);
});

test.each([
    { case: "a late answer", back: 2000, days: 1 },
    { case: "a corrected clock", back: 11 * HOUR, days: 1 },
    { case: "a clock that is set to another day", back: 24 * HOUR, days: 2 },
])("after $case a day that has begun has begun $days times", async ({ back, days }) => {
    await offline();
    StoreProxy.instance.startNew();
    const time = TimeProxy.instance;
    const refresh = vi.spyOn(StoreProxy.instance, "dailyRefresh").mockReturnValue();
    const midnight = TimeData.parse("2026-06-01 00:00:00");
    time.record.stamp = midnight - HOUR;
    // The second stamp falls back into the day before. By 2 seconds or 11 hours the day is not
    // undone, so passing midnight again brings no refresh; by 24 hours it is, and the day begins a
    // second time.
    for (const stamp of [midnight + 1000, midnight + 1000 - back, midnight - 500, midnight, midnight + 2000]) time.saveStamp(stamp);
    expect([refresh.mock.calls.length, time.record.stamp]).toEqual([days, midnight + 2000]);
    // within the day the phone's clock goes back too
    time.saveStamp(midnight + 11 * HOUR);
    time.saveStamp(midnight + HOUR);
    expect(time.record.stamp).toBe(midnight + HOUR);
});

test("a loop ends one second after it is full and keeps what is left over, and a single countdown ends once", async () => {
    await offline();
    StoreProxy.instance.startNew();
    const ended: number[] = [];
    EventManager.addListener(EventName.REFRESH_TIME, ({ data }: GameEvent<number>) => ended.push(data));
    const loop = TimeProxy.instance.getVO(Countdown.DUEL_RIVALS)!;
    // 3600 seconds fill the loop without ending it; the 3601st does, and leaves 0. Adding 10000
    // then covers two rounds, yet sends one event and keeps 2798.
    for (let i = 0; i < 3600; i++) loop.add(1);
    expect(ended).toEqual([]);
    loop.add(1);
    expect([ended, loop.cur.v]).toEqual([[6], 0]);
    loop.add(10_000);
    expect([ended, loop.cur.v]).toEqual([[6, 6], 10_000 - 2 * 3601]);

    const single = TimeProxy.instance.getVO(Countdown.TIME_BOX)!;
    expect(single.leftTime).toBe(0);
    // Setting 0 starts the countdown; before that no time is left. It ends once and stays at 60
    // instead of starting over.
    single.cur.setv(0);
    single.add(60);
    single.add(1);
    expect([ended, single.cur.v]).toEqual([[6, 6, 8], 60]);
});

test("at midnight the clock asks the server and begins the day once", async () => {
    const game = await online();
    await register("huanggai", "黄盖");
    game.now = new Date(2026, 4, 10, 23, 59, 30).getTime();
    await StoreProxy.instance.saveAwait();
    const refresh = vi.spyOn(StoreProxy.instance, "dailyRefresh");
    TimeProxy.instance.start();
    // 23:59:30 plus 61 seconds crosses midnight, but the day begins only with the server's reply.
    game.pass(61);
    expect(refresh).not.toHaveBeenCalled();
    await expect.poll(() => refresh.mock.calls.length).toBe(1);
    expect(TimeProxy.instance.record.stamp).toBe(game.now);
    game.pass(61);
    expect(TimeProxy.instance.playTime).toBe(2);
    expect(refresh).toHaveBeenCalledTimes(1);
});

test("the day turns on a page that had no frames over midnight, and its windows hear of it", async () => {
    const game = await online();
    await register("lumeng", "吕蒙");
    game.now = new Date(2026, 4, 10, 22, 0).getTime();
    await StoreProxy.instance.saveAwait();
    const days: number[] = [];
    // The record must already show the new day when the event is sent, since listeners read it;
    // here 11.
    EventManager.addListener(EventName.NEW_DAY, () => days.push(TimeProxy.instance.record.day));
    TimeProxy.instance.start();
    game.pass(1);
    game.now = new Date(2026, 4, 11, 7, 0).getTime();
    game.pass(1);
    await expect.poll(() => days).toEqual([11]);
});

test("a sleeping page brings what a closed one would, as soon as the line is back, and nothing counts again at the next login", async () => {
    const game = await online();
    await register("huangzhong", "黄忠");
    const energy = LordProxy.instance.curEnergy;
    energy.setv(10);
    TimeProxy.instance.start();
    const answers = vi.spyOn(TimeProxy.instance, "checkOffline");
    // Energy grows by 1 each 300 seconds: 640 give 2 and leave 40 over.
    game.pass(640);
    expect(energy.v).toBe(12);
    await expect.poll(() => answers.mock.calls.length).toBe(1);

    const line = globalThis.fetch;
    vi.spyOn(console, "warn").mockReturnValue();
    vi.stubGlobal("fetch", async () => Promise.reject(new TypeError("fetch failed")));
    game.now += 3600_000;
    game.pass(1);
    // Gives the failed request time to settle while the line is still down.
    await new Promise(later => setTimeout(later));
    vi.stubGlobal("fetch", line);
    expect(energy.v).toBe(12);
    // 40 + 3600 + 1 + 11 = 3652 seconds make 12 more, with 52 over.
    game.pass(11);
    await expect.poll(() => energy.v).toBe(24);

    // any reply may be the first one after the device wakes up
    game.now += 3600_000;
    // 3600 and the 52 left over give 12 again; the 310 seconds played afterwards add one and leave
    // 62.
    await StoreProxy.instance.saveAwait();
    expect(energy.v).toBe(36);
    game.pass(310);
    await StoreProxy.instance.saveAwait();
    const saved = (await reload("huangzhong"))!;
    game.now += 600_000;
    // Acts out a login after ten minutes away: 62 + 600 = 662 gives 2. More would mean that time
    // already played was counted again.
    StoreProxy.instance.loadData = saved;
    StoreProxy.instance.store.timestamp = game.now;
    TimeProxy.instance.checkOffline();
    expect(energy.v).toBe(37 + 2);
});

test("many short absences bring what a long one would, also when the page is closed each time", async () => {
    const game = await online();
    await register("weiyan", "魏延");
    const { curEnergy } = LordProxy.instance;
    const trouble = vi.spyOn(TownProxy.instance, "addTrouble");
    const minutes = vi.spyOn(WantedProxy.instance, "countOffline");
    curEnergy.setv(10);
    // Each absence of 239.7 seconds is too short for one energy, so a lost remainder would leave
    // 10. Together they are 9588 seconds: 31 energy, two rounds of 3601 and 159 whole minutes.
    for (let look = 0; look < 40; look++) {
        game.now += 239_700;
        await StoreProxy.instance.saveAwait();
        if (look % 2) continue;
        StoreProxy.instance.loadData = StoreProxy.instance.saveData;
        TimeProxy.instance.checkOffline();
    }
    expect(curEnergy.v).toBe(10 + Math.floor((40 * 239.7) / 300));
    expect(trouble.mock.calls).toEqual([[1], [1]]);
    expect(minutes.mock.calls.reduce((sum, [amount]) => sum + amount!, 0)).toBe(Math.floor((40 * 239.7) / 60));
});

test("the seconds that an answer is under way count once", async () => {
    const game = await online();
    await register("jiangwei", "姜维");
    const energy = LordProxy.instance.curEnergy;
    energy.setv(10);
    TimeProxy.instance.start();
    const line = globalThis.fetch;
    for (let i = 0; i < 65; i++) {
        vi.stubGlobal("fetch", async (...asked: Parameters<typeof fetch>) => {
            const reply = await line(...asked);
            // Ten seconds are played after the server has answered but before the game gets the
            // reply. The second save brings a stamp that includes them: counted once, 65 * 10 =
            // 650 seconds give 2; counted twice, 1300 would give 4.
            game.pass(10);
            return reply;
        });
        await StoreProxy.instance.saveAwait();
        vi.stubGlobal("fetch", line);
        await StoreProxy.instance.saveAwait();
    }
    expect(energy.v).toBe(12);
});

test("a device whose clock is set anew neither gains nor loses time", async () => {
    const game = await online();
    await register("yanyan01", "严颜");
    const energy = LordProxy.instance.curEnergy;
    energy.setv(10);
    TimeProxy.instance.start();
    for (const hours of [5, -5]) {
        // Only the device's clock jumps; game.now runs on evenly. Two passes of a second, the hour
        // and 11 seconds make 3613, so 12 energy, with no trace of the five hours.
        Time.now = () => game.now + hours * 3600_000;
        game.pass(1);
        await new Promise(later => setTimeout(later, 50));
    }
    game.now += 3600_000;
    game.pass(11);
    await expect.poll(() => energy.v).toBe(22);
});

test("what has changed is on the server within a minute, even if the page then breaks down", async () => {
    const game = await online();
    await register("zhurong", "祝融");
    // willSave marks changes that wait to be saved; the minute must clear it and send them.
    Object.assign(SaveMark.instance, { curID: SceneID.HOME, willSave: true });
    LordProxy.instance.curEnergy.setv(77);
    TimeProxy.instance.start();
    game.pass(61);
    expect(SaveMark.instance.willSave).toBe(false);
    await expect.poll(async () => JSON.parse((await reload("zhurong"))!).lord.energy).toBe(77);
});

test.each([
    { where: "on which nothing happens", curID: SceneID.HOME, willSave: false },
    { where: "with a paused battle, which cannot be saved", curID: SceneID.BATTLE, willSave: true },
])("a page $where hears the server's time every minute", async ({ curID, willSave }) => {
    const game = await online();
    await register("caifuren", "蔡夫人");
    Object.assign(SaveMark.instance, { curID, willSave });
    const { record } = TimeProxy.instance;
    TimeProxy.instance.start();
    // Neither page has a save to send, so the time has to be asked for on its own; right after the
    // frames the reply is still missing.
    game.pass(61);
    expect(record.stamp).toBeLessThan(game.now);
    await expect.poll(() => record.stamp).toBe(game.now);
});

test("whoever keeps a section is told of the start, of each second and minute, and of the time away", async () => {
    const game = await offline();
    const store = StoreProxy.instance;
    store.startNew();
    // The in operator also finds methods inherited from a class. The spies return nothing and do
    // not call through, so only the telling is counted.
    const told = (hook: "handleEnter" | "addSecond" | "countOffline") =>
        new Map(
            sections()
                .filter(([, holder]) => hook in holder)
                .map(([name, holder]) => [name, vi.spyOn(holder as Required<TimedHolder>, hook).mockReturnValue()]),
        );
    const enter = told("handleEnter");
    store.startNew();
    // Without this, an empty map would pass the loop below unchecked.
    expect(enter.size).toBeGreaterThan(7);
    for (const [name, spy] of enter) expect(spy, name).toHaveBeenCalledTimes(1);

    const seconds = told("addSecond");
    const time = told("countOffline");
    TimeProxy.instance.start();
    game.pass(62);
    TimeProxy.instance.stop();
    for (const [name, spy] of seconds) expect(spy.mock.calls.length, name).toBeGreaterThan(50);
    const played = { seconds: expect.arrayContaining(Array(50).fill([1])), minutes: [[1]] };
    const paces = new Map(sections().map(([name, holder]) => [name, (holder as TimedHolder).pace]));
    for (const [name, spy] of time) expect(spy.mock.calls, name).toEqual(played[paces.get(name)!]);

    // 150 seconds reach the holders with the pace of seconds in full, the others as 2 whole
    // minutes.
    store.store.timestamp = TimeProxy.instance.cur.stamp + 150_000;
    TimeProxy.instance.checkOffline();
    for (const [name, spy] of time) expect(spy, name).toHaveBeenLastCalledWith(paces.get(name) === "seconds" ? 150 : 2);
});
