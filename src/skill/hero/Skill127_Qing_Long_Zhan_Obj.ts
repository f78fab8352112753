/*
 * Delivers one hit whose hurt data carries the stun, while the caster gets his physical crit buff
 * already at creation, so that the buff does not depend on the hit finding a target.
 */
import { ConstRole } from "../../battle/ConstRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** One strong hit that stuns. */
export class Skill127_Qing_Long_Zhan_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.sound = "SKILL_BOOM1";
        this.boom = true;
        this.setHit("SEQ_HIT_RED");
        this.hurtData.buffs.push(new BuffData(Buff.STUNNED, this.getParam(1), [ConstRole.RIGOR_STUN]));
        this.createSeq(null, this.layer.obj, [15], this.facing);
        this.caster.buff.add(new BuffData(Buff.PHYSICAL_CRIT, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_WIELD");
    }
}
