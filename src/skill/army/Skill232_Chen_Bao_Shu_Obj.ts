/*
 * Starts a sequence on the front layer and protects the caster right away, whether or not the
 * explosion hits anyone.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A dust explosion, which also reduces physical damage to the caster. */
export class Skill232_Chen_Bao_Shu_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD");
        // `setHit` gets only a clip here; this sound is set separately, before the sequence is
        // created.
        this.sound = "SKILL_BOOM0";
        this.boom = true;
        this.createSeq(null, this.layer.front, [11]);
        this.caster.buff.add(new BuffData(Buff.PHYSICAL_REDUCTION, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_RELEASE");
    }
}
