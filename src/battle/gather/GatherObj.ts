import { Point } from "pixi.js";
import type { GatherInforVO } from "../../config/campaign/GatherInforVO";
import { GameCore } from "../../core/GameCore";
import { Layers } from "../../core/Layers";
import { snum } from "../../core/snum";
import { FixTimer } from "../../core/timer/FixTimer";
import { Image } from "../../engine/Image";

/** Its wobble, as a change of its height a second. */
const WOBBLE = 0.6;

/** A tree or a mine on the field. */
export class GatherObj extends Image {
    /** What is left in it. */
    readonly curNum = new snum();
    private speed = -WOBBLE;
    private readonly timer = new FixTimer();
    private readonly place = new Point();

    constructor(readonly baseInfo: GatherInforVO) {
        super(`IMG_GATHER${baseInfo.id}_png`);
        this.pivot.set(baseInfo.ax, baseInfo.ay);
        this.eventMode = "static";
        this.curNum.setv(baseInfo.total);
    }

    resetAni(): void {
        this.scale.y = 1;
        this.speed = -WOBBLE;
    }

    update(): void {
        this.timer.update();
        if (!this.timer.running) return;
        this.scale.y += this.speed * GameCore.DELTA;
        if (this.scale.y >= 1) this.speed = -WOBBLE;
        else if (this.scale.y <= 0.93) this.speed = WOBBLE;
    }

    startShake(): void {
        if (!this.timer.running) this.timer.start(0.5);
    }

    /** The battle only scrolls sideways. */
    get inScreen(): boolean {
        return Layers.screenRect.contains(this.x + (this.parent?.x ?? 0), this.y);
    }

    /** One point for all readers: copy it to keep it. */
    get location(): Point {
        return this.place.copyFrom(this.position);
    }

    override destroy(): void {
        this.removeFromParent();
        this.timer.destroy();
    }
}
