import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Molten spikes: units that are hit cannot be healed for a while. */
export class Skill227_Rong_Yan_Tu_Ci_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIREBALL", "HIT_FIRE");
        this.hurtData.buffs.push(new BuffData(Buff.NO_HEALING, this.getParam(2)));
        this.createSeq(null, this.layer.front, [6]);
        SoundManager.audio.play("SKILL_STONE_OUT");
    }
}
