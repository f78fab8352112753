import type { TimeInforVO } from "../../config/progress/TimeInforVO";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { FixTimer } from "../../core/timer/FixTimer";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { TimeData } from "../../core/utils/TimeData";
import { once, single } from "../../engine/single";
import type { Holder } from "../../model/Holder";
import { LordProxy } from "../../model/lord/LordProxy";
import { OnlineProxy } from "../../model/option/OnlineProxy";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { PetAltarProxy } from "../../model/pet/PetAltarProxy";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { SevenProxy } from "../../model/task/SevenProxy";
import { DigProxy } from "../../model/town/DigProxy";
import { DivineTokenProxy } from "../../model/town/DivineTokenProxy";
import { EscortProxy } from "../../model/town/EscortProxy";
import { PracticeProxy } from "../../model/town/PracticeProxy";
import { TownProxy } from "../../model/town/TownProxy";
import { WantedProxy } from "../../model/town/WantedProxy";
import { StoreProxy } from "../store/StoreProxy";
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
        for (const [id, seconds] of section.time) this.getVO(id)?.cur.setv(seconds);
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
        for (const holder of [DigProxy, EscortProxy, PetAltarProxy, SevenProxy]) holder.instance.countOffline(seconds);
        if (!minutes) return;
        for (const holder of [LordProxy, PracticeProxy, TownProxy, WantedProxy]) holder.instance.countOffline(minutes);
    }

    /** During the refreshes the record is still the time before. */
    saveStamp(stamp: number): void {
        this.cur.stamp = stamp;
        if (this.isNextDay) StoreProxy.instance.dailyRefresh();
        if (this.isNextMonth) PhoneProxy.instance.getVO(2)?.monthRefresh();
        this.record.stamp = stamp;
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

    getVO(id: number): TimeVO | null {
        return this.list.find(time => time.baseInfo.id === id) ?? null;
    }

    private handleSecond(): void {
        for (const time of this.list) time.add(1);
        DigProxy.instance.countOffline();
        EscortProxy.instance.countOffline();
        PetAltarProxy.instance.countOffline();
        SevenProxy.instance.countOffline();
        IndentProxy.instance.addSecond();
        OnlineProxy.instance.addSecond();
    }

    private handleMinute(): void {
        this.playTime++;
        if (!this.timeReq.isLock) {
            this.cur.stamp += MINUTE;
            if (this.isNextDay) this.timeReq.send();
        }
        PracticeProxy.instance.countOffline();
        WantedProxy.instance.countOffline();
    }
}

const months = ({ year, month }: TimeData): number => 12 * year + month;
