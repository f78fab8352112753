/*
 * Strikes the whole target camp with direct damage at each interval; the name, sound and screen
 * shake follow once, however many units were hit.
 */
import { TargetUtils } from "../../battle/target/TargetUtils";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ALoopSkill } from "../ALoopSkill";

/** At intervals removes a share of all enemies' current health. */
export class Skill621_Min_Huo extends ALoopSkill {
    protected override overLoop(): void {
        for (const unit of TargetUtils.getCamp(this.targetCamp)) {
            // A share of what is left, so the loss shrinks with the health; rounding up makes 7
            // health at 10 percent lose 1, not 0.7.
            unit.setDirectHurt(Math.ceil(unit.vo.curHP.v * this.getParam(0) * 0.01));
            EffectManager.addMovieClip("SKILL621", unit.x, unit.y, this.layer.front);
        }
        this.showName();
        SoundManager.audio.play("SKILL_BOOM0");
        EffectManager.shakePhone(true);
    }
}
