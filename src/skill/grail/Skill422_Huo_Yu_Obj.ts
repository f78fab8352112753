/*
 * Sets the hit effect before starting a single-hit sequence on the back layer, turned the way the
 * caster faces.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Fire rains around the target. */
export class Skill422_Huo_Yu_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIREBALL", "HIT_FIRE");
        this.createSeq(null, this.layer.back, [7], this.facing, 2);
        SoundManager.audio.play("SKILL_HUO_YU");
    }
}
