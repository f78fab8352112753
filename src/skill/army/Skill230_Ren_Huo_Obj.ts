/*
 * Starts a sequence on the back layer with a stun in its hurt data, so the stun goes with the hit
 * and is not added to a unit here.
 */
import { ConstRole } from "../../battle/ConstRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A burning blade that stuns. */
export class Skill230_Ren_Huo_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIREBALL", "HIT_FIRE");
        // Parameter 2 is the time.
        this.hurtData.buffs.push(new BuffData(Buff.STUNNED, this.getParam(2), [ConstRole.RIGOR_STUN]));
        this.createSeq(null, this.layer.back, [10]);
        SoundManager.audio.play("SKILL-QIONG_QI");
    }
}
