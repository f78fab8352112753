import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** The azure dragon's skill; also raises the critical chance of its camp's heroes. */
export class Skill901_Long_Zhi_Tan_Xi_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE", "HIT_PUNCH");
        this.createSeq(null, this.layer.obj, [5]);
        SoundManager.audio.play("SKILL_QIN_LONG");
    }

    override countHurt(): void {
        super.countHurt();
        this.give(this.heroes(this.camp), new BuffData(Buff.PHYSICAL_CRIT, 3, [2]));
    }
}
