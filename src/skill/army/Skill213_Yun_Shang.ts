/*
 * Gives all collected units the same hit and moves the survivors away from the caster; clip and
 * sound follow once for the whole group.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ArmySkill } from "../ArmySkill";

/** Hurts and pushes back all enemies around. */
export class Skill213_Yun_Shang extends ArmySkill {
    protected override confirmExe(): void {
        const { caster, hit, layer } = this;
        hit.value.setv(Math.ceil((this.getParam(0) * caster.vo.curATK.v) / 100));
        for (const unit of this.collectTarget()) {
            unit.setHurt(hit);
            if (unit.isDead) continue;
            // 50 sideways and 20 vertically, away from the caster. A unit at exactly the same x or
            // y goes left or up.
            unit.move.setTweenX(unit.x + (unit.x > caster.x ? 50 : -50), 0.3);
            unit.move.setTweenY(unit.y + (unit.y > caster.y ? 20 : -20), 0.3);
        }
        this.handleExeEnd();
        EffectManager.addMovieClip("SKILL213", caster.x, caster.y - 1, layer.obj);
        SoundManager.audio.play("SKILL_BOOM1");
    }
}
