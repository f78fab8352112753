/*
 * Plays the strike and a looping seal on the back layer, then turns the enemy heroes' own skills
 * against them. `handleComplete` hides the strike and subscribes to the skill releases of the
 * target camp; `onActive` answers each release, and `destroy` removes the subscriptions. A timer
 * started with 5 ends the whole skill through `setKill`.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import type { ASkill } from "../ASkill";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** The vermilion bird's skill; leaves a seal in which heroes are hurt by the skills they release. */
export class Skill903_Zhu_Que_Zhi_Yin_Obj extends Skill_Seq_Obj {
    private watched: BaseRole[] = [];

    protected override overCreate(): void {
        const { _center, layer } = this;
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.createSeq(this.clip("boom"), layer.obj, [4]);
        this.keep(this.addSeq(this.clip("loop"), _center.x, _center.y, layer.back));
        this.keep(new FixTimer()).start(5, this.setKill, this);
        SoundManager.audio.play("SKILL_ZHU_QUE");
    }

    protected override handleComplete(): void {
        this.seq.visible = false;
        // The list is kept so that `destroy` can unsubscribe the same heroes; units that join the
        // camp afterwards are not watched.
        this.watched = this.heroes(this.targetCamp);
        for (const hero of this.watched) hero.on(RoleEvent.DISPATCH_ACTIVE, this.onActive, this);
    }

    private onActive(skill: ASkill, hero: BaseRole): void {
        const { hurtData } = skill;
        // The place is tested at each release, so a hero who has left the ellipse goes unharmed,
        // as does one whose skill carries no damage data.
        if (!hurtData || !MathUtils.inEllipse(hero.location, this._center, this.baseInfo.range)) return;
        // The hero takes a percentage of its own skill: a value of 200 with parameter 2 at 30
        // costs it 60.
        hero.countHurt(skill.getHurtValue() * this.getParam(2) * 0.01, hurtData.type.v, hurtData.noDef);
    }

    override destroy(): void {
        super.destroy();
        for (const hero of this.watched) hero.off(RoleEvent.DISPATCH_ACTIVE, this.onActive, this);
    }
}
