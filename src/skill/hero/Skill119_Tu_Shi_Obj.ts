/*
 * Combines a single-hit sequence with a buff for friendly heroes of strength, given at creation
 * and independent of hits.
 */
import { ConstRole } from "../../battle/ConstRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Rocks come out of the ground and petrify the units they hit. */
export class Skill119_Tu_Shi_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        // The stun carries the stone kind as its value, and is added before the sequence starts so
        // that the hit can carry it.
        this.hurtData.buffs.push(new BuffData(Buff.STUNNED, this.getParam(1), [ConstRole.RIGOR_STONE]));
        this.createSeq(null, this.layer.obj, [5]);
        this.give(this.heroes(this.camp, Att.POWER), new BuffData(Buff.ATTACK, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_STONE_OUT");
        ShakeEffect.create(true);
    }
}
