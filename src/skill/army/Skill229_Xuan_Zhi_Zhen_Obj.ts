import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A magic circle that lowers the attack of all enemies in it. */
export class Skill229_Xuan_Zhi_Zhen_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BREAK", "HIT_BREAK");
        this.hurtData.buffs.push(new BuffData(Buff.ATTACK_CUT, this.getParam(3), [this.getParam(2)]));
        this.createSeq(null, this.layer.back, [10]);
        SoundManager.audio.play("SKILL_RELEASE");
    }
}
