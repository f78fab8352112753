/*
 * Runs two counts side by side: sinceGap towards the next onGap, cur towards the total and onEnd.
 * When both fall due in one update, onGap comes first.
 */
import { GameCore } from "../GameCore";
import { BaseTimer, type TimerCallback } from "./BaseTimer";

/** Calls back at intervals, and once more at the end. */
export class GapTimer extends BaseTimer {
    private gap = 0;
    private sinceGap = 0;
    private onEnd: TimerCallback | null = null;

    start(
        gap: number,
        total: number,
        onGap: TimerCallback | null = null,
        onEnd: TimerCallback | null = null,
        owner: unknown = null,
        autoStart = true,
        callNow = false,
    ): void {
        this.gap = gap;
        this.sinceGap = 0;
        this.total.setv(total);
        this.cur.setv(0);
        this._callback = onGap;
        this.onEnd = onEnd;
        this._owner = owner;
        this._running = autoStart;
        // Comes last, so that the callback finds the timer fully set.
        if (callNow) onGap?.call(owner);
    }

    /** The same, with the first call at once. */
    startNow(gap: number, total: number, onGap: TimerCallback, onEnd: TimerCallback | null = null, owner: unknown = null): void {
        this.start(gap, total, onGap, onEnd, owner, true, true);
    }

    override update(): void {
        if (!this._running) return;
        // The update that calls back adds nothing to sinceGap: with a gap of 1 and steps of 0.25,
        // four updates count and the fifth calls.
        if (this.sinceGap >= this.gap) {
            this.sinceGap = 0;
            this._callback?.call(this._owner);
        } else this.sinceGap += GameCore.DELTA;
        if (this.cur.v >= this.total.v) {
            // Cleared first, so that onEnd may start the timer again.
            this._running = false;
            this.onEnd?.call(this._owner);
        } else this.cur.add(GameCore.DELTA);
    }

    override destroy(): void {
        super.destroy();
        this.onEnd = null;
    }
}
