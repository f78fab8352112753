/*
 * Moves a clip by a fixed step towards targetP on each update, aiming anew each time, and calls
 * handleComplete once the clip is within one step of that point.
 */
import type { BulletInforVO } from "../../config/hero/BulletInforVO";
import { GameCore } from "../../core/GameCore";
import { MathUtils } from "../../core/utils/MathUtils";
import type { BaseRole } from "../role/BaseRole";
import { ABullet } from "./ABullet";

/** Flies after its target. */
export class TrackBullet extends ABullet {
    /** Pixels a frame. */
    private step = 0;

    override initilize(info: BulletInforVO, target: BaseRole, x: number, y: number): void {
        super.initilize(info, target, x, y);
        this.targetP.y = target.centerY;
        this.step = MathUtils.toFixed(info.speed / GameCore.FPS, 2);
        this.clip.setSquences(this.skin_fly);
    }

    override update(): void {
        super.update();
        const { clip, targetP, target, step } = this;
        // With aoe above 0 the point follows target.location only while the target lives. After
        // that the last point stays, so the bullet still flies to where the target was.
        if (this.baseInfo.aoe <= 0) this.followBody();
        else if (target && !target.isDead) targetP.copyFrom(target.location);
        const angle = Math.atan2(targetP.y - clip.y, targetP.x - clip.x);
        clip.position.set(clip.x + step * Math.cos(angle), clip.y + step * Math.sin(angle));
        clip.rotation = angle;
        if (MathUtils.inCircle(clip, targetP, step)) this.handleComplete();
    }
}
