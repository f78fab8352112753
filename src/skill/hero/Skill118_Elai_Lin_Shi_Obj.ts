/*
 * Plays a single-hit sequence and strengthens the caster at creation, whether or not anything is
 * hit. Both bonuses sit in one buff, so they share one duration.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Raises the hero's attack and damage reduction for a while. */
export class Skill118_Elai_Lin_Shi_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIREBALL", "HIT_PUNCH");
        this.createSeq(this.clip("main"), this.layer.obj, [10]);
        this.caster.buff.add(new BuffData(Buff.ELAI, this.getParam(3), [this.getParam(1), this.getParam(2)]));
        SoundManager.audio.play("SKILL_ELAI");
    }
}
