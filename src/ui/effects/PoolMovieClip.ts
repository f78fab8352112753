import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { GameCore } from "../../core/GameCore";
import type { ClipData } from "../../engine/ClipData";

/** An animation that plays once and goes back to the pool by itself. */
export class PoolMovieClip extends MovieClipSeq {
    override setSquences(clip: ClipData | null, loop = true, frames: readonly number[] | null = null, _speed = 1): void {
        super.setSquences(clip, loop, frames);
        GameCore.render.add(this, false);
    }

    protected override handleComplete(): void {
        this.recyle();
    }
}
