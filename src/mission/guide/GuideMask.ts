/*
 * Draws the overlay and its ring once in initilize and uses the same circle to decide which
 * touches it takes.
 */
import { Circle, Graphics } from "pixi.js";
import { Layers } from "../../core/Layers";
import { BaseSprite } from "../../core/panel/BaseSprite";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";

const RING = 90;

/** A dark overlay with a round hole; touches only pass through the hole. Not used by any guide yet. */
export class GuideMask extends BaseSprite {
    private readonly _hole = new Circle();

    initilize(x: number, y: number, radius: number, alpha = 0.3): void {
        this._hole.x = x;
        this._hole.y = y;
        this._hole.radius = radius;
        const dark = new Graphics().rect(0, 0, Layers.sw, Layers.sh).fill({ color: 0, alpha }).circle(x, y, radius).cut();
        const ring = new Image("IMG_GUIDE_CIRCLE_png");
        ring.pivot.set(50, 50);
        ring.position.set(x, y);
        ring.scale.set(2);
        // From scale 2 to the size of the hole: a radius of 45 ends at 1, a radius of 90 stays at
        // 2.
        Tween.get(ring).to({ scale: (2 * radius) / RING }, 1000, Ease.backOut);
        this.addChild(dark, ring);
        this.eventMode = "static";
        // A point inside the hole is no hit, so the touch goes to what lies below.
        this.hitArea = { contains: (px, py) => !this._hole.contains(px, py) };
        this.visible = false;
    }
}
