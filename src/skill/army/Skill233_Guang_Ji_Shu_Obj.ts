/*
 * Plays a first clip as its sequence and, when that completes, rolls parameter 2 for another round
 * of damage with a second clip.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A flash, which may hit a second time. */
export class Skill233_Guang_Ji_Shu_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE", "HIT_PUNCH");
        this.sound = "SKILL_BUFF";
        this.createSeq(this.clip("first"), this.layer.front, [15]);
        SoundManager.audio.play("SKILL_RELEASE");
    }

    protected override handleComplete(): void {
        if (MathUtils.checkOdds(this.getParam(2))) {
            this.countHurt();
            // Placed where the first sequence stands, so this reads `seq` before the base
            // completes the skill. The roll is made once for each completion.
            EffectManager.addMovieClip(this.clip("second"), this.seq.x, this.seq.y, this.layer.front);
        }
        super.handleComplete();
    }
}
