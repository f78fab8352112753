/*
 * Plays a single-hit sequence and extends the damage step with a poison roll.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A poison jar that explodes and may poison the target. */
export class Skill424_Du_Bao_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GREEN");
        this.sound = "SKILL_BOOM0";
        this.boom = true;
        this.createSeq(null, this.layer.obj, [7]);
        SoundManager.audio.play("SKILL_BUFF");
    }

    /**
     * The roll is made once per damage step, after the damage, and the poison goes to the caster's
     * current target only. With 20 percent of an attack of 333, 66.6 becomes 67.
     */
    override countHurt(): void {
        super.countHurt();
        if (!MathUtils.checkOdds(this.getParam(2))) return;
        const { curTarget, vo } = this.caster;
        curTarget?.buff.add(new BuffData(Buff.POISONED, this.getParam(4), [Math.ceil((this.getParam(3) * vo.curATK.v) / 100)]));
    }
}
