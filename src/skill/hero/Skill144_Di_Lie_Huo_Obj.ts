import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Fire that may stun if it is a critical hit. */
export class Skill144_Di_Lie_Huo_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE", "HIT_FIRE");
        this.createSeq(null, this.layer.obj, [10], 1, 1.5);
        this.give(this.heroes(this.camp, Att.WIT), new BuffData(Buff.ATTACK, this.getParam(2), [this.getParam(1)]));
        SoundManager.audio.play("SKILL_FIRE_OUT");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (this.hurtData.isCrit && MathUtils.checkOdds(this.getParam(3)))
            target.buff.add(new BuffData(Buff.STUNNED, 1, [ConstRole.RIGOR_STUN]));
    }
}
