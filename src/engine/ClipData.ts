import type { Texture } from "pixi.js";

/** The frames of one animation, one for each thirtieth of a second. */
export class ClipData {
    constructor(readonly frames: readonly Texture[]) {}

    get totalFrames(): number {
        return this.frames.length;
    }
}
