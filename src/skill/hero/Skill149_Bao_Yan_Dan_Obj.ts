import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { Unit } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Three explosions, of which only the last hits; soldiers also lose a share of their health. */
export class Skill149_Bao_Yan_Dan_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE");
        this.createSeq(null, this.layer.obj, [15, 20, 25], this.facing);
        this.give(this.heroes(this.camp, Att.AGILITY), new BuffData(Buff.MAGIC_DEFENCE, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_BUFF");
    }

    protected override handleProcess(frame: number): void {
        SoundManager.audio.play("SKILL_BOOM0");
        ShakeEffect.create(true);
        if (frame === 25) this.countHurt();
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        const { maxHP, unitType } = target.vo;
        if (!target.isDead && unitType === Unit.SOLDIER) target.setDirectHurt(maxHP.v * this.getParam(1) * 0.01);
    }
}
