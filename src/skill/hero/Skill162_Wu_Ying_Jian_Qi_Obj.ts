import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Three hits, which lower the rate of fire of heroes of wisdom. */
export class Skill162_Wu_Ying_Jian_Qi_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_SWORD");
        this.shareHurt(0.3333);
        this.sound = "SKILL_GE_LIE";
        this.createSeq(null, this.layer.obj, [10, 15, 20]);
    }

    override countHurt(): void {
        if (this.collectTargets().length) SoundManager.audio.play("HIT_SWORD");
        super.countHurt();
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (!target.isDead && !target.buff.isExist(Buff.ATTACK_CUT) && isHero(target, Att.WIT))
            target.buff.add(new BuffData(Buff.RATE_OF_FIRE_CUT, this.getParam(2), [this.getParam(1)]));
    }
}
