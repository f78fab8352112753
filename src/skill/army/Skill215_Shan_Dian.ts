/*
 * Gives all collected units the same hit after a successful roll. The clip is shown only at the
 * current target and has no part in who is hurt.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ArmySkill } from "../ArmySkill";

/** Lightning strikes its target and who stands near. */
export class Skill215_Shan_Dian extends ArmySkill {
    protected override confirmExe(): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        const { hit, layer } = this;
        hit.value.setv(this.getHurtValue());
        for (const unit of this.collectTarget()) unit.setHurt(hit);
        this.handleExeEnd();
        const target = this.caster.curTarget;
        // The target is read after the damage and may be absent; the sound plays either way.
        if (target) EffectManager.addMovieClip("SKILL215", target.x, target.y, layer.obj);
        SoundManager.audio.play("HIT_THUNDER");
    }
}
