/*
 * Brings a dead owner back with half of his maximum health, visible and standing. The steps
 * restore the health before the dead flag is cleared.
 */
import { ConstRole } from "../../battle/ConstRole";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { APetTalentSkill } from "../APetTalentSkill";

/** May revive the pet, once a battle. */
export class Skill814_Nie_Pan extends APetTalentSkill {
    private risen = false;

    override execute(): void {
        const { owner } = this;
        if (!owner || this.risen || !MathUtils.checkOdds(this.getParam(0))) return;
        // Set only after a successful roll, so a failed one leaves the chance for a later call.
        this.risen = true;
        owner.vo.curHP.setv(0.5 * owner.vo.maxHP.v);
        owner.isDead = false;
        owner.view.body.alpha = 1;
        owner.curStatus = "";
        owner.changeStatus(ConstRole.AI_STAND, false, true);
        EffectManager.addMovieClip("SEQ_CURE", owner.x, owner.y, this.layer.front);
        SoundManager.audio.play("SKILL_CURE");
    }
}
