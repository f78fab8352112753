import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Fire that gathers and explodes. */
export class Skill151_Ning_Huo_Bao_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.sound = "SKILL_BOOM1";
        this.boom = true;
        this.setHit("SEQ_HIT_FIRE");
        this.createSeq(null, this.layer.obj, [20]);
        this.give(this.heroes(this.camp, Att.POWER), new BuffData(Buff.MAGIC_DEFENCE, this.getParam(2), [this.getParam(1)]));
        SoundManager.audio.play("SKILL_RELEASE");
    }
}
