/*
 * Plays the main clip and puts the LAST_STAND buff on the caster already at creation, so he gets
 * it whether or not the clip hits anything.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Afterwards damage taken raises the hero's attack. */
export class Skill123_Bei_Shui_Yi_Zhan_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit(null, "HIT_PUNCH");
        this.createSeq(this.clip("main"), this.layer.obj, [5]);
        this.caster.buff.add(new BuffData(Buff.LAST_STAND, this.getParam(2), [8, this.getParam(1)]));
        SoundManager.audio.play("SKILL_BOOM_WATER");
    }
}
