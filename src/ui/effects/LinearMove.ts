import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";

/** What can be moved. */
export interface Movable {
    x: number;
    y: number;
}

/** Slides something along one axis by the same step each frame. */
export class LinearMove<T extends Movable> implements IRender {
    protected _target: T | null = null;
    private total = 0;
    private speed = 0;
    private count = 0;
    private running = false;
    private callback: (() => void) | null = null;
    private owner: unknown = null;

    constructor(private readonly axis: "x" | "y") {}

    protected run(end: number, seconds: number, callback: (() => void) | null, owner: unknown): void {
        this.callback = callback;
        this.owner = owner;
        this.total = Math.ceil(seconds * GameCore.FPS);
        this.speed = (end - this._target![this.axis]) / this.total;
        this.count = 0;
        this.running = true;
    }

    /** Stops before calling back, so that the callback can restart it. */
    update(): void {
        if (!this.running) return;
        if (this.count >= this.total) {
            this.running = false;
            this.callback?.call(this.owner);
            return;
        }
        this._target![this.axis] += this.speed;
        this.count++;
    }

    destroy(): void {
        this.running = false;
        this._target = this.callback = null;
        this.owner = null;
    }
}
