import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Thorns that root the units they hit. */
export class Skill148_Jing_Ji_Cong_Sheng_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GREEN", "HIT_PUNCH");
        this.hurtData.buffs.push(new BuffData(Buff.ROOTED, this.getParam(1)));
        this.createSeq(null, this.layer.obj, [10]);
        this.give(this.heroes(this.camp, Att.WIT), new BuffData(Buff.MAGIC_DEFENCE, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_JING_JI");
    }
}
