/*
 * Holds the state that the frame timers share. update() does nothing here; subclasses advance cur
 * in it and decide what happens at the total. stop() keeps cur, so play() goes on from there,
 * while reset() starts again at 0.
 */
import { GameCore } from "../GameCore";
import type { IRender } from "../IRender";
import { snum } from "../snum";

export type TimerCallback = () => void;

/** Counts frame time. Mode 0: updated by its owner; 1: by the frame loop, except while the game is paused; 2: always. */
export class BaseTimer implements IRender {
    readonly cur = new snum();
    /**
     * 1 until a timer is started, so curPer does not divide by 0 before that.
     */
    readonly total = new snum(1);
    protected _running = false;
    protected _callback: TimerCallback | null = null;
    protected _owner: unknown = null;

    constructor(mode = 0) {
        this.cur.digi = 3;
        if (mode > 0) GameCore.render.add(this, mode > 1);
    }

    update(): void {}

    play(): void {
        this._running = true;
    }

    stop(): void {
        this._running = false;
    }

    reset(): void {
        this.cur.setv(0);
        this.play();
    }

    /**
     * Clamped between 0 and the total: at 8 of 10 seconds, +5 gives 10 and -20 gives 0.
     */
    changeCur(seconds: number): void {
        this.cur.setv(Math.min(Math.max(this.cur.v + seconds, 0), this.total.v));
    }

    get leftTime(): number {
        return this.total.v - this.cur.v;
    }
    get curPer(): number {
        return this.cur.v / this.total.v;
    }
    get running(): boolean {
        return this._running;
    }

    destroy(): void {
        this._running = false;
        this._callback = this._owner = null;
        GameCore.render?.remove(this);
    }
}
