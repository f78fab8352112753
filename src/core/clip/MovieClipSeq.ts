import { Point } from "pixi.js";
import type { ClipData } from "../../engine/ClipData";
import { MovieClip } from "../../engine/MovieClip";
import { GameCore } from "../GameCore";
import type { IRender } from "../IRender";
import { GamePool } from "./GamePool";
import { PoolFactory } from "./PoolFactory";

/**
 * An animation stepped by the game's frame loop, so that it can pause with the battle and run faster or slower.
 * Emits "mark" with the number of a marked frame, and "complete" at the end of each loop.
 */
export class MovieClipSeq extends MovieClip implements IRender {
    static fps = 30;

    open_complete_hide = false;
    protected _loop = false;
    protected _freeze = true;
    protected _frames: readonly number[] | null = null;
    protected _frame = 1;
    private _frameTime = 1;
    /** Seconds since the last step. */
    private _passTime = 0;
    private readonly _location = new Point();

    constructor() {
        super();
        this.eventMode = "none";
    }

    setSquences(clip: ClipData | null, loop = true, frames: readonly number[] | null = null, speed = 1): void {
        this.clip = clip;
        this._loop = loop;
        this._frames = frames;
        this._frame = 1;
        this._frameTime = 1 / Math.max(6, MovieClipSeq.fps * speed);
        this._passTime = 0;
        this._freeze = false;
    }

    update(): void {
        if (this._freeze) return;
        this._passTime += GameCore.DELTA;
        while (this._passTime >= this._frameTime && !this._freeze) {
            this._passTime -= this._frameTime;
            this._frame++;
            if (this._frame >= this.totalFrames) this.handleComplete();
            else if (this._frames?.includes(this._frame)) this.emit("mark", this._frame);
        }
        this.showFrame(this._frame);
    }

    protected handleComplete(): void {
        if (this._loop) this._frame = 1;
        else this._freeze = true;
        this.emit("complete");
        if (this.open_complete_hide) this.visible = false;
    }

    /** Plays once more from the start. */
    reset(): void {
        this._frame = 1;
        this.showFrame(1);
        this._freeze = false;
        this.visible = true;
    }

    get frame(): number {
        return this._frame;
    }

    setFreeze(on: boolean): void {
        this._freeze = on;
    }

    setLocation(x: number, y: number): void {
        this.position.set(x, y);
    }

    /** One point for all readers: copy it to keep it. */
    get location(): Point {
        return this._location.copyFrom(this.position);
    }

    /** Back to the pool, as new. */
    recyle(): void {
        this.position.set(0, 0);
        this.scale.set(1);
        this.alpha = 1;
        this.rotation = 0;
        this.visible = true;
        this._freeze = true;
        this.destroy();
        GamePool.shared.push(this);
    }

    /** Only removed from the stage and the frame loop: clips are pooled. */
    override destroy(): void {
        GameCore.render.remove(this);
        this.removeFromParent();
    }
}

PoolFactory.register({ MovieClipSeq });
