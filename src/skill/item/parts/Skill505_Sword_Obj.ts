/*
 * Keeps a sword at its hero's position and damages the enemies around him by a share of his
 * attack. The base class drives the timing; this class adds the place, the hit and the animation.
 */
import { SkillUtils } from "../../../battle/factory/SkillUtils";
import type { BaseRole } from "../../../battle/role/BaseRole";
import type { HurtData } from "../../../battle/vo/HurtData";
import { AssetDict } from "../../../core/load/AssetDict";
import { SoundManager } from "../../../core/sound/SoundManager";
import { EffectManager } from "../../../ui/effects/EffectManager";
import type { PackSkill } from "../../PackSkill";
import { AHovering_Obj } from "./AHovering_Obj";

const REACH = 250;

/** A sword that hits all enemies around its hero. */
export class Skill505_Sword_Obj extends AHovering_Obj {
    constructor(
        skill: PackSkill,
        hero: BaseRole,
        private readonly blow: HurtData,
    ) {
        super(skill, hero);
        // Must follow super and the assignment of blow, because the first hit reads it
        // immediately.
        this.start(AssetDict.getAni("SKILL505"));
    }

    override update(): void {
        this.seq.update();
        super.update();
    }

    protected follow(): void {
        this.seq.position.copyFrom(this.hero.location);
    }

    protected hit(): void {
        const { skill, hero, blow, struck } = this;
        // Read anew for each hit, so attack changes count: parameter 120 at 500 attack gives 600.
        const value = (skill.getParam(0) * hero.vo.curATK.v) / 100;
        // The hero's own range counts only above 250: 180 still gives 250, while 400 stays 400.
        SkillUtils.ellipseTargets(skill, hero.location, Math.max(REACH, hero.vo.skinInfo.range), struck);
        for (const unit of struck) {
            unit.countHurt(value, blow.type.v, blow.noDef);
            EffectManager.addMovieClip(AssetDict.getHitSeq("SEQ_HIT_GOLD"), unit.x, unit.centerY, skill.layer.front);
        }
        if (struck.length) SoundManager.audio.play("HIT_PUNCH");
    }
}
