/*
 * Runs a chain of timed rewards: `addSecond` counts, `isTime` compares with the current reward,
 * and `claim` grants it and moves on. `_index` and `_time` are the saved state; `curInfo` is
 * derived from `_index` and has to be refreshed whenever that changes. The table must be in
 * `configs` before `startNew` or `loadData` runs, since both look up `curInfo` there.
 */
import type { OnlineInforVO } from "../../config/progress/OnlineInforVO";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { RewardUtils } from "../good/RewardUtils";
import type { Holder } from "../Holder";

/** The day's rewards for time played, one after the other. */
export class OnlineProxy implements Holder {
    static get instance(): OnlineProxy {
        return single(OnlineProxy);
    }

    configs: OnlineInforVO[] = [];
    /** The next reward; none after the last. */
    curInfo: OnlineInforVO | null = null;
    /** Rewards taken today. */
    private readonly _index = new snum();
    /** Seconds since the last one. */
    private readonly _time = new snum();

    constructor() {
        once(OnlineProxy);
    }

    startNew(): void {
        this._index.setv(0);
        this._time.setv(0);
        // Takes the first row by position, whereas `refreshInfo` searches by id, so the table has
        // to begin with id 1.
        this.curInfo = this.configs[0] ?? null;
    }

    dailyRefresh(): void {
        this.startNew();
    }

    set loadData(section: [number, number] | null | undefined) {
        this.startNew();
        if (!section) return;
        this._index.setv(section[0]);
        this._time.setv(section[1]);
        this.refreshInfo();
    }

    get saveData(): [number, number] {
        return [this._index.v, this._time.v];
    }

    addSecond(): void {
        this._time.add(1);
    }

    get isTime(): boolean {
        return !!this.curInfo && this._time.v >= this.curInfo.needTime;
    }

    get leftTime(): number {
        return this.curInfo ? Math.max(0, this.curInfo.needTime - this._time.v) : 0;
    }

    /** Gives the next reward once enough time was played. */
    claim(): boolean {
        // `curInfo` is held in a local because `handleGet` replaces the field with the following
        // reward before this one is granted.
        const { curInfo, isTime } = this;
        if (!curInfo || !isTime) return false;
        this.handleGet();
        RewardUtils.addMulti(curInfo.rewardArr, true);
        return true;
    }

    handleGet(): void {
        this._index.add(1);
        // Surplus time is not carried over: with 75 seconds played for a reward that needs 60, the
        // next one still starts from 0.
        this._time.setv(0);
        this.refreshInfo();
    }

    refreshInfo(): void {
        // Ids count from 1: after two rewards the index is 2 and the row with id 3 comes next.
        // Past the last row this gives null, which makes `isTime` false and `leftTime` 0.
        this.curInfo = this.getInfo(this._index.v + 1);
    }

    getInfo(id: number): OnlineInforVO | null {
        return this.configs.find(row => row.id === id) ?? null;
    }
}
