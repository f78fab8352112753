import { Sprite, Texture } from "pixi.js";
import type { ClipData } from "./ClipData";
import { Stage } from "./Stage";

const FRAME_MS = 1000 / 30;

/** Shows one frame of an animation, counted from 1, or plays it. Emits "complete" at the end of each loop. */
export class MovieClip extends Sprite {
    currentFrame = 0;
    private _clip: ClipData | null = null;
    private rounds = 0;
    private time = 0;

    constructor(clip: ClipData | null = null) {
        super(Texture.EMPTY);
        this.clip = clip;
    }

    get clip(): ClipData | null {
        return this._clip;
    }
    set clip(clip: ClipData | null) {
        this._clip = clip;
        this.showFrame(1);
    }

    get totalFrames(): number {
        return this._clip?.totalFrames ?? 0;
    }

    /** Bounds of the current frame, for filters and touches; they need not include the clip's origin. */
    protected override updateBounds(): void {
        Object.assign(this._bounds, this.visualBounds);
    }

    showFrame(frame: number): void {
        this.currentFrame = Math.max(1, Math.min(frame, this.totalFrames));
        this.texture = this._clip?.frames[this.currentFrame - 1] ?? Texture.EMPTY;
    }

    /** Plays from the first frame, `times` times; endlessly by default. */
    play(times = Number.POSITIVE_INFINITY): void {
        this.stop();
        this.rounds = times;
        this.time = 0;
        this.showFrame(1);
        Stage.on("frame", this.advance, this);
    }

    stop(): void {
        Stage.off("frame", this.advance, this);
    }

    private advance(ms: number): void {
        if (this.destroyed || (this as { onStage?: boolean }).onStage === false) {
            this.stop();
            return;
        }
        this.time += ms;
        while (this.time >= FRAME_MS && this.rounds > 0) {
            this.time -= FRAME_MS;
            if (this.currentFrame < this.totalFrames) this.showFrame(this.currentFrame + 1);
            else {
                if (--this.rounds > 0) this.showFrame(1);
                else this.stop();
                this.emit("complete" as never);
            }
        }
    }
}
