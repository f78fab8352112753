/*
 * Moves a pooled clip towards a goal by a fixed step per update, and runs a callback once on
 * arrival. After show places the clip, setPos or setTarget gives the goal and takes the first step
 * at once. Arrival sets kill, which stops further updates, but the clip returns to its pool only
 * through destroy.
 */
import { type Container, Point } from "pixi.js";
import type { BaseRole } from "../battle/role/BaseRole";
import type { MovieClipSeq } from "../core/clip/MovieClipSeq";
import type { ClipData } from "../engine/ClipData";
import { EffectManager } from "../ui/effects/EffectManager";

/** A clip that moves to a point or follows a unit. */
export class Skill_Move_Seq {
    readonly view = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
    kill = false;
    /** Rotates the clip into its direction of movement. */
    rotate = true;
    /** Pixels a frame. */
    speed = 0;
    protected target: BaseRole | null = null;
    private readonly goal = new Point();
    private callback: (() => void) | null = null;
    private caller: unknown = null;

    /** Adds it to the field at its start position. */
    show(clip: ClipData | null, x: number, y: number, parent: Container, direction = 1, scale = 1): void {
        this.view.setSquences(clip);
        this.view.position.set(x, y);
        this.view.scale.set(direction * scale, scale);
        parent.addChild(this.view);
    }

    setPos(x: number, y: number, speed: number): void {
        this.goal.set(x, y);
        this.speed = speed;
        this.update();
    }

    setTarget(target: BaseRole, speed: number): void {
        this.target = target;
        this.goal.copyFrom(target.location);
        this.speed = speed;
        this.update();
    }

    /**
     * Call this before setPos or setTarget: their first step may already arrive, and a callback
     * set afterwards would not run.
     */
    setFunc(callback: () => void, caller: unknown): void {
        this.callback = callback;
        this.caller = caller;
    }

    update(): void {
        if (this.kill) return;
        const { view, goal, speed, target } = this;
        view.update();
        // Once the target is dead the goal stays at its last known location, so the clip still
        // arrives.
        if (target && !target.isDead) goal.copyFrom(target.location);
        const angle = Math.atan2(goal.y - view.y, goal.x - view.x);
        view.x += speed * Math.cos(angle);
        view.y += speed * Math.sin(angle);
        if (this.rotate) view.rotation = angle;
        // Arrival counts within one step of the goal, or the clip could jump back and forth across
        // it. With speed 10 and distance 25, the first step leaves 15 and the second 5, which
        // arrives.
        if ((goal.x - view.x) ** 2 + (goal.y - view.y) ** 2 <= speed * speed) this.handleArrive();
    }

    protected handleArrive(): void {
        this.kill = true;
        this.view.visible = false;
        this.callback?.call(this.caller);
    }

    destroy(): void {
        this.view.recyle();
        this.target = this.callback = null;
        this.caller = null;
    }
}
