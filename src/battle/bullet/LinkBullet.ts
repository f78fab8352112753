/*
 * Draws a beam by turning and stretching one clip from its own position to the target point, again
 * on each update so that it keeps up with movement. Damage is dealt in the first update after
 * initilize, while the clip's complete event calls setKill later.
 */
import type { BulletInforVO } from "../../config/hero/BulletInforVO";
import type { BaseRole } from "../role/BaseRole";
import { ABullet } from "./ABullet";

/** A beam between shooter and target, which strikes at once and is seen a little longer. */
export class LinkBullet extends ABullet {
    private fresh = true;

    constructor() {
        super();
        this.clip.on("complete", this.setKill, this);
    }

    override initilize(info: BulletInforVO, target: BaseRole, x: number, y: number): void {
        super.initilize(info, target, x, y);
        this.fresh = true;
        this.clip.setSquences(this.skin_fly);
        this.stretch();
    }

    override update(): void {
        super.update();
        this.stretch();
        if (!this.fresh) return;
        this.fresh = false;
        this.countHurt();
    }

    private stretch(): void {
        this.followBody();
        const { clip, targetP } = this;
        const dx = targetP.x - clip.x;
        const dy = targetP.y - clip.y;
        clip.rotation = Math.atan2(dy, dx);
        // The scale is relative to baseInfo.size: with a size of 100, dx 30 and dy 40 give 50 /
        // 100 = 0.5.
        clip.scale.x = Math.hypot(dx, dy) / this.baseInfo.size;
    }

    override destroy(): void {
        this.clip.off("complete", this.setKill, this);
        super.destroy();
    }
}
