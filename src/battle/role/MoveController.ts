import { Point, type Rectangle } from "pixi.js";
import { GameCore } from "../../core/GameCore";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffEffect } from "../../skill/buff/BuffEffect";
import { RoleTweenX } from "../../ui/effects/RoleTweenX";
import { RoleTweenY } from "../../ui/effects/RoleTweenY";
import { BattleManager } from "../BattleManager";
import type { BaseRole } from "./BaseRole";

/** Moves a unit: it walks, or is pushed by a tween. */
export class MoveController {
    /** It neither walks nor is pushed. */
    disabled = false;
    /** Where it returns without a target. */
    readonly backP = new Point();
    /** The area in which it patrols. */
    patrol: Rectangle | null = null;
    /** Walks straight to its destination; other units first walk horizontally. */
    readonly face_to_patrol = MathUtils.checkOdds(65);
    private readonly goal = new Point();
    private readonly tweenX: RoleTweenX;
    private readonly tweenY: RoleTweenY;

    constructor(private readonly owner: BaseRole) {
        this.tweenX = new RoleTweenX(owner);
        this.tweenY = new RoleTweenY(owner);
    }

    update(): void {
        if (this.disabled) return;
        this.tweenX.update();
        this.tweenY.update();
    }

    /** Moves by one frame towards the destination; `level`: horizontally while that is still far. */
    updateToPoint(level: boolean): void {
        const { owner, goal } = this;
        if (this.disabled || owner.buff.hasEffect(BuffEffect.STUCK) || owner.buff.hasEffect(BuffEffect.RIGOR)) return;
        const step = this.speed;
        const dx = goal.x - owner.x;
        const dy = goal.y - owner.y;
        if (level && !this.face_to_patrol && Math.abs(dx) > owner.vo.skinInfo.eyeRange) owner.x += dx >= 0 ? step : -step;
        else {
            const angle = Math.atan2(dy, dx);
            owner.x += step * Math.cos(angle);
            owner.y += step * Math.sin(angle);
        }
        owner.view.scale = goal.x < owner.x ? -1 : 1;
    }

    get isArrived(): boolean {
        const near = 2 * this.speed;
        return (this.goal.x - this.owner.x) ** 2 + (this.goal.y - this.owner.y) ** 2 <= near * near;
    }

    setTargetP(x: number, y: number): void {
        this.goal.set(x, y);
    }

    /** A push, never out of the field. */
    setTweenX(x: number, seconds: number): void {
        this.tweenX.start(BattleManager.instance.keepRectX(x), seconds);
    }
    setTweenY(y: number, seconds: number): void {
        this.tweenY.start(BattleManager.instance.keepRectY(y), seconds);
    }

    /** The field has been widened by this factor. */
    stretch(stretch: number): void {
        for (const place of [this.owner.location, this.backP, this.goal]) place.x *= stretch;
    }

    /** Pixels in this frame. */
    get speed(): number {
        return this.owner.vo.curSPD.v * GameCore.DELTA;
    }

    destroy(): void {
        this.tweenX.destroy();
        this.tweenY.destroy();
    }
}
