/*
 * Holds the state of one place and rolls its road events. A row is set first, then reset rolls new
 * events from it, or loadData restores the saved ones. Arrival and the events that have happened
 * are not stored but worked out from the travelled time, so adding seconds is all that moves a run
 * forward.
 */
import { Lang } from "../../config/Lang";
import type { EscortInforVO } from "../../config/town/EscortInforVO";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import { readIDs, readRecords } from "../records";
import { EscortEventData } from "./EscortEventData";
import { EscortProxy } from "./EscortProxy";

/** A place on the escort board with its run. */
export class EscortVO {
    /**
     * Unset until initilize has run; reset, saveData and isArrive all need it.
     */
    baseInfo!: EscortInforVO;
    /** 0 waiting, 1 under way or arrived, 2 collected. */
    readonly status = new snum();
    /** Seconds travelled. */
    readonly time = new snum();
    teamArr: number[] = [];
    /** Events on the road, the earliest first. */
    affair: EscortEventData[] = [];
    isOpen = false;

    initilize(row: EscortInforVO): void {
        this.baseInfo = row;
    }

    /** Resets the place, with new random events. */
    reset(): void {
        const { affairNum, needTime, rate } = this.baseInfo;
        this.status.setv(0);
        this.time.setv(0);
        this.teamArr = [];
        // Each event rolls its own odds: a hit carries the row's `reduce`, a miss carries 0 and so
        // adds nothing to reducePer.
        this.affair = Array.from({ length: affairNum }, () => {
            const index = MathUtils.randomIntWithMax(0, Lang.ESCORT_OK_TIP.length - 1);
            const time = MathUtils.randomIntWithMax(5, needTime);
            return new EscortEventData(index, time, MathUtils.checkOdds(rate) ? this.baseInfo.reduce : 0);
        }).sort(this.sortFunc);
    }

    /** Ignores a saved escort that no longer exists. */
    set loadData(text: string) {
        const [run, affair, team] = text.split("_");
        const [id, status, time] = readIDs(run);
        const row = EscortProxy.instance.getInfo(id);
        // Leaving before anything is written keeps the escort that the place already had.
        if (!row) return;
        this.initilize(row);
        this.status.setv(status);
        this.time.setv(time);
        this.affair = readRecords(affair)
            .map(([index, second, per]) => new EscortEventData(index, second, per))
            .sort(this.sortFunc);
        this.teamArr = readIDs(team);
    }

    get saveData(): string {
        // `7&1&120_0&30&5|2&90&0_11&12` is row 7 under way for 120 seconds, with events at 30 and
        // 90 seconds and heroes 11 and 12.
        const affair = this.affair.map(({ index, time, per }) => `${index}&${time}&${per.v}`).join("|");
        return `${this.baseInfo.id}&${this.status.v}&${this.time.v}_${affair}_${this.teamArr.join("&")}`;
    }

    readonly sortFunc = (a: EscortEventData, b: EscortEventData): number => a.time - b.time;

    get hasGet(): boolean {
        return this.status.v >= 2;
    }

    get isArrive(): boolean {
        return this.time.v >= this.baseInfo.needTime;
    }

    get isMoving(): boolean {
        // False on arrival although the status is still 1, which stops the clock for this place; a
        // large step may leave `time` above needTime.
        return this.status.v === 1 && !this.isArrive;
    }

    get reducePer(): number {
        // With events of 5 at 30 seconds and 0 at 90, the sum is 0 after 20 seconds and 5 after
        // 120.
        return this.past.reduce((sum, event) => sum + event.per.v, 0);
    }

    get affairStr(): string {
        return this.past.map(event => event.str).join("\n");
    }

    /** The events that have happened so far. */
    private get past(): EscortEventData[] {
        return this.affair.filter(event => event.time <= this.time.v);
    }
}
