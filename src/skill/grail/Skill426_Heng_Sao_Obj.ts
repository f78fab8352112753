/*
 * Plays one sequence on the front layer with three hit steps that share the damage.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Hits all enemies around three times. */
export class Skill426_Heng_Sao_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_SWORD");
        // Three shares of 0.3333 come to 0.9999 of the damage.
        this.shareHurt(0.3333);
        this.createSeq(null, this.layer.front, [5, 10, 15]);
        SoundManager.audio.play("SKILL_HENG_SAO");
    }
}
