/*
 * Starts a sequence on the back layer and raises the caster's dodge right away, whether or not the
 * splash hits anyone.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A splash of water, which also raises the caster's dodge. */
export class Skill226_Yu_Shui_Shu_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE", "HIT_PUNCH");
        this.createSeq(null, this.layer.back, [10]);
        // Parameter 3 is the time, parameter 2 the strength.
        this.caster.buff.add(new BuffData(Buff.DODGE, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_YU_SHUI_SHU");
    }
}
