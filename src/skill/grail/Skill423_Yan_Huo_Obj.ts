/*
 * Sets the hit effect, sound and boom flag first, then starts a single-hit sequence, with a
 * separate sound at the start.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A firework that explodes around the hero. */
export class Skill423_Yan_Huo_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE_BOOM");
        this.sound = "SKILL_BOOM0";
        this.boom = true;
        this.createSeq(null, this.layer.obj, [10]);
        SoundManager.audio.play("SKILL_BUFF");
    }
}
