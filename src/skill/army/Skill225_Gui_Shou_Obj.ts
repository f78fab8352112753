/*
 * Starts a sequence at the caster's location and in the caster's scale, with a defence debuff in
 * its hurt data.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Hurts all enemies around and lowers their physical defence. */
export class Skill225_Gui_Shou_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        const { caster, hurtData } = this;
        this.setHit("SEQ_HIT_RED", "HIT_PUNCH");
        // Parameter 3 is the time and parameter 2 the strength. The buff travels with the hurt
        // data and is not added to a unit here.
        hurtData.buffs.push(new BuffData(Buff.PHYSICAL_DEFENCE_CUT, this.getParam(3), [this.getParam(2)]));
        this.createSeq(null, this.layer.front, [15], caster.view.scale);
        this.seq.position.copyFrom(caster.location);
        SoundManager.audio.play("SKILL_RUSH");
    }
}
