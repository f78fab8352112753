/*
 * Follows its unit with a pooled clip and deals the hit when that clip completes. The kill flag
 * tells the owner that the mark is done, after a burst or an early death.
 */
import type { BaseRole } from "../../../battle/role/BaseRole";
import type { HurtData } from "../../../battle/vo/HurtData";
import type { MovieClipSeq } from "../../../core/clip/MovieClipSeq";
import { AssetDict } from "../../../core/load/AssetDict";
import { EffectManager } from "../../../ui/effects/EffectManager";
import { unseen } from "../../Skill_Seq_Obj";

/** A mark over a unit that bursts when its clip ends. */
export class Xuan_Fu_Obj {
    kill = false;
    private readonly seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");

    constructor(
        private readonly target: BaseRole,
        private readonly hit: HurtData,
    ) {
        this.seq.on("complete", this.burst, this);
        this.seq.setSquences(AssetDict.getAni("SKILL702") ?? unseen([]), false);
        this.seq.position.copyFrom(target.location);
        target.layer.front.addChild(this.seq);
    }

    update(): void {
        const { seq, target } = this;
        if (target.isDead) {
            // A unit that dies first ends the mark without a burst or a hit.
            this.kill = true;
            return;
        }
        seq.update();
        seq.position.copyFrom(target.location);
    }

    private burst(): void {
        this.target.setHurt(this.hit);
        this.kill = true;
    }

    destroy(): void {
        // The clip goes back to a shared pool, so a listener left on it could fire this burst for
        // its next user.
        this.seq.off("complete", this.burst, this);
        this.seq.recyle();
    }
}
