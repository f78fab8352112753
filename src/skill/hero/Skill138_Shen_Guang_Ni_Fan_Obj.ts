/*
 * Plays a clip and gives friendly soldiers one REVERSAL buff at creation; that single buff carries
 * two values and one duration, so both effects run for the same time.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Raises the attack and magic damage reduction of friendly soldiers. */
export class Skill138_Shen_Guang_Ni_Fan_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.createSeq(this.clip("main"), this.layer.obj, [11], 1, 1.5);
        this.give(this.soldiers, new BuffData(Buff.REVERSAL, this.getParam(3), [this.getParam(1), this.getParam(2)]));
        SoundManager.audio.play("SKILL_BUFF");
    }
}
