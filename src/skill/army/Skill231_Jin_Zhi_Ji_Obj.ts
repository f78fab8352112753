/*
 * Starts a sequence on the back layer whose hurt data carries the rooting buff.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A charm that roots its targets. */
export class Skill231_Jin_Zhi_Ji_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GREEN", "HIT_PUNCH");
        // Parameter 2 is the time; the buff has no strength, so its parameter list stays empty.
        this.hurtData.buffs.push(new BuffData(Buff.ROOTED, this.getParam(2)));
        this.createSeq(null, this.layer.back, [5]);
        SoundManager.audio.play("SKILL_QIONG_QI");
    }
}
