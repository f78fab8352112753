import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Friendly heroes gain more mana by their attacks. */
export class Skill143_Zhan_Gu_Tao_Tian_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.createSeq(null, this.layer.obj, [15]);
        SoundManager.audio.play("SKILL_ZHAN_GU_TAO_TIAN");
    }

    override countHurt(): void {
        super.countHurt();
        this.give(this.heroes(this.camp), new BuffData(Buff.MANA, this.getParam(2), [this.getParam(1)]));
    }
}
