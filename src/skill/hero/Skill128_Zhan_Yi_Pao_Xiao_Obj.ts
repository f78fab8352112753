/*
 * Plays a roar clip and makes one roll for each target hurt, which decides both effects together:
 * a target gets the defence cut and the panic, or neither.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A roar that may lower physical defence and cause panic. */
export class Skill128_Zhan_Yi_Pao_Xiao_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIREBALL", "HIT_PUNCH");
        this.createSeq(null, this.layer.obj, [5]);
        SoundManager.audio.play("SKILL_NU_HOU");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (!MathUtils.checkOdds(this.getParam(1))) return;
        target.buff.add(new BuffData(Buff.PHYSICAL_DEFENCE_CUT, this.getParam(3), [this.getParam(2)]));
        // Panic has a fixed duration of 2, while the length of the defence cut is read from the
        // skill's parameters.
        target.buff.add(new BuffData(Buff.PANIC, 2));
    }
}
