/*
 * Moves a thrown picture by one step per frame. `setup` gives it its speeds and enters it into the
 * frame loop; it stays there until `recyle` is called, which the user of the picture has to do.
 */
import type { Texture } from "pixi.js";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Image } from "../../engine/Image";

/** A picture that is thrown up and falls. */
export class FallBitmap extends Image implements IRender {
    /** What the rise loses each frame. */
    gravity = 0.5;
    private speedX = 0;
    private speedY = 0;
    private direction = 0;

    constructor() {
        super();
        this.eventMode = "none";
        this.anchor.set(0.5);
    }

    setup(source: Texture | string, speedX: number, speedY: number, direction: number): void {
        this.source = source;
        this.speedX = speedX;
        this.speedY = speedY;
        this.direction = direction;
        GameCore.render.add(this, false);
    }

    update(): void {
        this.x += this.speedX * this.direction;
        this.y -= this.speedY;
        // Below zero the rise turns into a fall: a speed of 5 climbs for ten updates, rests for
        // one and then drops.
        this.speedY -= this.gravity;
    }

    recyle(): void {
        GameCore.render.remove(this);
    }
}
