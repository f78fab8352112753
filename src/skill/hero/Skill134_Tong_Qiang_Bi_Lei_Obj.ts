/*
 * Hands out both buffs already at creation, so neither waits for the clip to reach its hit.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Gives the hero a shield and friendly soldiers physical defence. */
export class Skill134_Tong_Qiang_Bi_Lei_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        const { caster } = this;
        this.sound = "SKILL_BOOM0";
        this.boom = true;
        this.setHit("SEQ_HIT_RED");
        this.createSeq(this.clip("main"), this.layer.obj, [3]);
        this.give(this.soldiers, new BuffData(Buff.PHYSICAL_DEFENCE, this.getParam(4), [this.getParam(3)]));
        // The shield is a percentage of maximum HP, rounded up: 1050 HP at 15 percent give 157.5,
        // so the shield is 158.
        caster.buff.add(new BuffData(Buff.SHIELD, this.getParam(2), [Math.ceil(caster.vo.maxHP.v * this.getParam(1) * 0.01)]));
        SoundManager.audio.play("SKILL_BUFF");
    }
}
