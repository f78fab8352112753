/*
 * Starts a sequence on the front layer and raises the caster's attack right away, whether or not
 * the fire hits anyone.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A fire, which also raises the caster's attack. */
export class Skill228_Yu_Huo_Shu_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE", "HIT_FIRE");
        this.createSeq(null, this.layer.front, [10]);
        // Parameter 3 is the time, parameter 2 the strength.
        this.caster.buff.add(new BuffData(Buff.ATTACK, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_BURN");
    }
}
