/*
 * Counts up to a total, then calls back from update(). expire() decides whether the run ends or,
 * as in LoopTimer, begins anew.
 */
import { GameCore } from "../GameCore";
import { BaseTimer, type TimerCallback } from "./BaseTimer";

/** Calls back once. */
export class FixTimer extends BaseTimer {
    start(seconds: number, callback: TimerCallback | null = null, owner: unknown = null): void {
        this.total.setv(seconds);
        this._callback = callback;
        this._owner = owner;
        this.reset();
    }

    override update(): void {
        if (!this._running) return;
        if (this.cur.v >= this.total.v) {
            // Comes before the callback, so that a start() made in there is not undone.
            this.expire();
            this._callback?.call(this._owner);
        } else this.cur.add(GameCore.DELTA);
    }

    /** The time is over; the callback may restart it. */
    protected expire(): void {
        this._running = false;
    }
}
