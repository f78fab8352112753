import { App } from "../../config/ids/App";
import type { Countdown } from "../../config/ids/Countdown";
import type { TimeInforVO } from "../../config/progress/TimeInforVO";
import { must } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { SaveMark } from "../../core/scene/SaveMark";
import { FixTimer } from "../../core/timer/FixTimer";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { TimeData } from "../../core/utils/TimeData";
import { once, single } from "../../engine/single";
import { Time } from "../../engine/Time";
import type { Holder } from "../../model/Holder";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { DivineTokenProxy } from "../../model/town/DivineTokenProxy";
import { HttpProxy } from "../HttpProxy";
import { StoreProxy } from "../store/StoreProxy";
import { isCalm, saveAside } from "../store/saveWhenLeft";
import { sections } from "../store/sections";
import { Server_Time_Req } from "./Server_Time_Req";
import { TimeVO } from "./TimeVO";

const MINUTE = 60_000;
/** A late answer or a corrected clock may bring a time before the last one: up to here the day that has begun goes on. */
const STEP_BACK = 12 * 60 * MINUTE;
/** Seconds between two questions for the server's time. */
const RETRY = 10;

interface TimeSection {
    /**
     * Recorded time in milliseconds, minutes played, the time up to which all has counted, and the seconds of the started minute; older
     * saves lack the last two.
     */
    base: [record: number, playTime: number, counted?: number, seconds?: number];
    /** Id of the countdown, and the seconds counted. */
    time: [number, number][];
}

/** The game's clock: synchronises with the server, detects new days and credits what grows by itself. */
export class TimeProxy implements Holder, IRender {
    static get instance(): TimeProxy {
        return single(TimeProxy);
    }

    /** The game's time, up to which everything that grows by itself is credited. */
    readonly cur = new TimeData();
    /** The last time taken over from the server. */
    readonly record = new TimeData();
    /** Minutes. */
    playTime = 0;
    /** A player is in the game. */
    active = false;

    /** Cooldowns of the manual save, the leaderboards, the sheep ranking and the time box. */
    readonly cloud = new FixTimer();
    readonly rank = new FixTimer();
    readonly sheep = new FixTimer();
    readonly timebox = new FixTimer();

    private list: TimeVO[] = [];
    private readonly second = new LoopTimer();
    private readonly minute = new LoopTimer();
    private readonly timeReq = new Server_Time_Req();
    private readonly retry = new FixTimer();
    /** Milliseconds by which the server's clock is ahead of the device's. */
    private lead = 0;
    /** When the device's clock shows the next day of the server. */
    private midnight = Number.POSITIVE_INFINITY;
    /** Milliseconds up to `cur` that have not counted yet; less than 0 if more has counted. */
    private rest = 0;
    /** Seconds that have counted since the last whole minute. */
    private seconds = 0;
    /** A new day has begun, but its reset waits for the end of a battle. */
    private isLate = false;

    constructor() {
        once(TimeProxy);
        this.second.start(1, this.handleSecond, this);
        this.minute.start(60, this.handleMinute, this);
    }

    set configs(rows: TimeInforVO[]) {
        this.list = rows.map(row => new TimeVO(row));
    }

    startNew(): void {
        this.cur.stamp = this.record.stamp = StoreProxy.instance.store.timestamp;
        this.lead = this.cur.stamp - Time.now();
        this.isLate = false;
        this.playTime = this.rest = this.seconds = 0;
        for (const time of this.list) {
            if (time.baseInfo.defaultFull) time.setMaxValue();
            else time.cur.setv(0);
        }
    }

    set loadData(section: TimeSection | null | undefined) {
        this.startNew();
        if (!section) return;
        const [stamp, playTime, counted = stamp, seconds = 0] = section.base;
        this.cur.stamp = counted;
        this.record.stamp = stamp;
        this.playTime = playTime;
        this.seconds = seconds;
        for (const [id, passed] of section.time) this.getVO(id as Countdown)?.cur.setv(passed);
    }

    get saveData(): TimeSection {
        return {
            base: [this.record.stamp, this.playTime, this.cur.stamp - this.rest, this.seconds],
            time: this.list.map(({ baseInfo, cur }) => [baseInfo.id, cur.v]),
        };
    }

    start(): void {
        this.active = true;
        GameCore.render.add(this, true);
        DivineTokenProxy.instance.addSaveListener(true);
    }

    stop(): void {
        this.active = false;
        GameCore.render.remove(this);
        DivineTokenProxy.instance.addSaveListener(false);
    }

    update(): void {
        this.second.update();
        this.minute.update();
        this.cloud.update();
        this.rank.update();
        this.sheep.update();
        this.timebox.update();
        this.retry.update();
        const ahead = Time.now() + this.lead - this.cur.stamp;
        if (Time.now() >= this.midnight || Math.abs(ahead) >= MINUTE) this.catchUp();
        if (this.isLate) this.turnDay();
    }

    /** Frame time falls behind on slow devices and stands still in hidden tabs, so the server is asked for the time. */
    private catchUp(): void {
        if (this.retry.running) return;
        this.retry.start(RETRY);
        this.reqServerTime();
    }

    reqServerTime(): void {
        if (this.active && !this.timeReq.isLock) this.timeReq.send();
    }

    /** Credits the time between the game's clock and the server's. */
    checkOffline(): void {
        const stamp = StoreProxy.instance.store.timestamp;
        const passed = stamp - this.cur.stamp + this.rest;
        // after a slow answer more has counted; a clock that was set back by more than that starts anew
        this.rest = passed < 0 ? Math.max(passed, -MINUTE) : passed % 1000;
        this.saveStamp(stamp);
        if (passed < 1000) return;
        const seconds = Math.floor(passed / 1000);
        // before the countdowns, so that the notice begins with what was earned
        this.count(seconds);
        for (const time of this.list) if (time.baseInfo.offline) time.add(seconds);
    }

    /** Credits passed seconds, and the minutes that they complete, to the holders of what grows with time. */
    private count(seconds: number): void {
        this.seconds += seconds;
        const minutes = Math.floor(this.seconds / 60);
        this.seconds %= 60;
        for (const [, holder] of sections()) {
            if (!holder.countOffline) continue;
            const amount = holder.pace === "minutes" ? minutes : seconds;
            if (amount) holder.countOffline(amount);
        }
    }

    saveStamp(stamp: number): void {
        this.cur.stamp = stamp;
        this.lead = stamp - Time.now();
        this.midnight = Time.now() + this.cur.untilTomorrow;
        this.turnDay();
    }

    /** The daily reset waits while a battle is running. During the reset `record` is still the previous time. */
    private turnDay(): void {
        const { isNextDay, cur, record } = this;
        this.isLate = isNextDay && (SaveMark.instance.isUnderWay || HttpProxy.instance.isBusy);
        const back = record.stamp - cur.stamp;
        if (this.isLate || (back > 0 && back < STEP_BACK && cur.day !== record.day)) return;
        if (isNextDay) StoreProxy.instance.dailyRefresh();
        if (this.isNextMonth) PhoneProxy.instance.getVO(App.SIGN)?.monthRefresh();
        record.stamp = cur.stamp;
        if (isNextDay) EventManager.dispatchEvent(EventName.NEW_DAY);
    }

    get isNextMonth(): boolean {
        return months(this.cur) > months(this.record);
    }

    get isNextDay(): boolean {
        return this.isNextMonth || (months(this.cur) === months(this.record) && this.cur.day > this.record.day);
    }

    /** Weeks begin on Monday, and with every month. */
    get isNextWeek(): boolean {
        if (this.isNextMonth) return true;
        if (!this.isNextDay) return false;
        const { cur, record } = this;
        return cur.day - record.day >= 7 || record.week === 0 || (cur.week !== 0 && record.week > cur.week);
    }

    getVO(id: Countdown): TimeVO | null {
        return this.list.find(time => time.baseInfo.id === id) ?? null;
    }

    /** The countdown that must exist. */
    row(id: Countdown): TimeVO {
        return must(this.getVO(id), "time", id);
    }

    private handleSecond(): void {
        this.cur.stamp += 1000;
        for (const time of this.list) time.add(1);
        this.count(1);
        for (const [, holder] of sections()) holder.addSecond?.();
    }

    /** Saves every minute, so that a crash of the page loses no more than that. */
    private handleMinute(): void {
        this.playTime++;
        if (SaveMark.instance.willSave && isCalm()) void saveAside();
        else this.reqServerTime();
        if (this.isNextDay && !this.isLate) this.catchUp();
    }
}

const months = ({ year, month }: TimeData): number => 12 * year + month;
