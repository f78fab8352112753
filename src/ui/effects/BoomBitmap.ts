/*
 * Moves one piece of debris by a step per update, first up and then down, until it has faded.
 * `setup` has to run before each flight, as it resets what the last one changed.
 */
import { Sprite, type Texture } from "pixi.js";
import { MathUtils } from "../../core/utils/MathUtils";

/** A piece of debris. */
export class BoomBitmap extends Sprite {
    /** It has faded out. */
    kill = false;
    private speedX = 0;
    private speedY = 0;
    private direction = 1;
    private gravity = 0;

    constructor() {
        super();
        this.eventMode = "none";
        this.anchor.set(0.5);
    }

    setup(texture: Texture, speedX: number, speedY: number, direction: number, gravity: number): void {
        this.kill = false;
        this.texture = texture;
        this.speedX = speedX;
        this.speedY = speedY;
        this.direction = direction;
        this.gravity = gravity;
        this.alpha = 1;
        this.angle = MathUtils.randomIntWithMax(0, 360);
    }

    /** Moves with gravity, and rotates and fades. */
    update(): void {
        this.x += this.speedX * this.direction;
        this.y -= this.speedY;
        this.speedY -= this.gravity;
        // Fading waits for the fall. With speed 7 and gravity 0.3 it starts at update 24 and, at
        // 0.03 a step, sets `kill` at update 57.
        if (this.speedY >= 0 || this.alpha <= 0) return;
        this.alpha -= 0.03;
        if (this.alpha <= 0) this.kill = true;
    }
}
