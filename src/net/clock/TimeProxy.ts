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
import type { Holder, TimedHolder } from "../../model/Holder";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { DivineTokenProxy } from "../../model/town/DivineTokenProxy";
import { StoreProxy } from "../store/StoreProxy";
import { saveAside } from "../store/saveWhenLeft";
import { sections } from "../store/sections";
import { Server_Time_Req } from "./Server_Time_Req";
import { TimeVO } from "./TimeVO";

const MINUTE = 60_000;

interface TimeSection {
    /** Recorded time in milliseconds, minutes played. */
    base: [number, number];
    /** Countdown and the seconds it has counted. */
    time: [number, number][];
}

/** The game's clock: it follows the server's time, finds new days and counts what grows by itself. */
export class TimeProxy implements Holder, IRender {
    static get instance(): TimeProxy {
        return single(TimeProxy);
    }

    readonly cur = new TimeData();
    /** The last time taken over from the server. */
    readonly record = new TimeData();
    /** Minutes. */
    playTime = 0;

    /** Rests: of the manual save, the leaderboards, the sheep ranking and the time box. */
    readonly cloud = new FixTimer();
    readonly rank = new FixTimer();
    readonly sheep = new FixTimer();
    readonly timebox = new FixTimer();

    private list: TimeVO[] = [];
    private readonly second = new LoopTimer();
    private readonly minute = new LoopTimer();
    private readonly timeReq = new Server_Time_Req();
    private active = false;
    /** When the device's clock shows the next day of the server. */
    private midnight = Number.POSITIVE_INFINITY;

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
        this.playTime = 0;
        for (const time of this.list) {
            if (time.baseInfo.defaultFull) time.setMaxValue();
            else time.cur.setv(0);
        }
    }

    set loadData(section: TimeSection | null | undefined) {
        this.startNew();
        if (!section) return;
        const [stamp, playTime] = section.base;
        this.cur.stamp = this.record.stamp = stamp;
        this.playTime = playTime;
        for (const [id, seconds] of section.time) this.getVO(id as Countdown)?.cur.setv(seconds);
    }

    get saveData(): TimeSection {
        return { base: [this.record.stamp, this.playTime], time: this.list.map(({ baseInfo, cur }) => [baseInfo.id, cur.v]) };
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
        if (Time.now() >= this.midnight) this.askForDay();
    }

    /** Frames may come slowly, or not at all while nobody sees the page; the day turns all the same. */
    private askForDay(): void {
        this.midnight = Time.now() + MINUTE;
        if (!this.timeReq.isLock) this.timeReq.send();
    }

    reqServerTime(): void {
        if (this.active) this.timeReq.send();
    }

    /** Credits the time since the clock last knew the server's; it may have run a little ahead. */
    checkOffline(): void {
        const stamp = StoreProxy.instance.store.timestamp;
        const seconds = Math.max(0, Math.floor((stamp - this.cur.stamp) / 1000));
        this.saveStamp(stamp);
        const minutes = Math.floor(seconds / 60);
        for (const time of this.list) if (time.baseInfo.offline) time.add(seconds);
        count(seconds, "seconds");
        if (minutes) count(minutes, "minutes", "minutes away");
    }

    /** During the refreshes the record is still the time before. */
    saveStamp(stamp: number): void {
        this.cur.stamp = stamp;
        const { isNextDay } = this;
        if (isNextDay) StoreProxy.instance.dailyRefresh();
        if (this.isNextMonth) PhoneProxy.instance.getVO(App.SIGN)?.monthRefresh();
        this.record.stamp = stamp;
        this.midnight = Time.now() + this.cur.untilTomorrow;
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
        for (const time of this.list) time.add(1);
        count(1, "seconds");
        for (const [, holder] of sections()) holder.addSecond?.();
    }

    /** A page may also break down: then no more than this minute is lost. */
    private handleMinute(): void {
        this.playTime++;
        if (SaveMark.instance.willSave) void saveAside();
        if (!this.timeReq.isLock) {
            this.cur.stamp += MINUTE;
            if (this.isNextDay) this.timeReq.send();
        }
        count(1, "minutes");
    }
}

/** Tells the holders with these paces how much time has passed. */
function count(amount: number, ...paces: TimedHolder["pace"][]): void {
    for (const [, holder] of sections()) if (holder.countOffline && paces.includes(holder.pace)) holder.countOffline(amount);
}

const months = ({ year, month }: TimeData): number => 12 * year + month;
