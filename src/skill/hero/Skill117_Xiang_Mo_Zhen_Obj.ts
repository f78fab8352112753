/*
 * Starts with an announced strike, and the override of countHurt adds the guardians after the
 * damage. Each guardian is a likeness of the caster with its own attack value and a limited life.
 */
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { Role } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { likeness } from "./parts/likeness";
import { Skill_Omen_Obj } from "./parts/Skill_Omen_Obj";

/** Hits the area, and summons three guardians in its middle. */
export class Skill117_Xiang_Mo_Zhen_Obj extends Skill_Omen_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_BREAK");
        this.announce(9);
        SoundManager.audio.play("SKILL_XIANG_MO_ZHEN");
    }

    override countHurt(): void {
        super.countHurt();
        // All three start at the same centre point.
        for (let i = 0; i < 3; i++) this.callGuardian();
        SoundManager.audio.play("SKILL_BING_FU");
    }

    private callGuardian(): void {
        const { _center, caster } = this;
        // The attack is a rounded-up share of the caster's current one: 30 percent of 255 is 76.5,
        // so 77. Later changes to the caster's attack do not alter this number.
        const vo = likeness(caster, this.getParam(2), Math.ceil(caster.vo.curATK.v * this.getParam(1) * 0.01), Role.SKILL_GUARDIAN);
        const guardian = RoleFactory.createRole(this.camp, vo, _center.x, _center.y, ConstRole.AI_STAND);
        guardian.bool.isCall = true;
        guardian.setKillTime(this.getParam(3));
        EffectManager.addMovieClip("SEQ_CAME_UP", guardian.x, guardian.centerY, this.layer.front);
    }
}
