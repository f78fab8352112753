/*
 * Keeps a cloud above its hero and, at each hit of the base class's timer, damages the enemies
 * around him by a share of their own maximum health. The hero's strength plays no part.
 */
import { SkillUtils } from "../../../battle/factory/SkillUtils";
import type { BaseRole } from "../../../battle/role/BaseRole";
import { Harm } from "../../../config/ids/Harm";
import { AssetDict } from "../../../core/load/AssetDict";
import { SoundManager } from "../../../core/sound/SoundManager";
import type { ClipData } from "../../../engine/ClipData";
import { EffectManager } from "../../../ui/effects/EffectManager";
import type { PackSkill } from "../../PackSkill";
import { AHovering_Obj } from "./AHovering_Obj";

/** A cloud whose lightning hits all enemies around its hero. */
export class Skill513_Cloud_Obj extends AHovering_Obj {
    constructor(skill: PackSkill, hero: BaseRole) {
        super(skill, hero);
        this.start(this.clip("cloud"));
    }

    protected follow(): void {
        // Stays 400 above the hero but never higher than y = 40: a hero at 600 gives 200, one at
        // 300 gives 40 instead of -100.
        this.seq.position.set(this.hero.x, Math.max(40, this.hero.y - 400));
    }

    protected hit(): void {
        const { skill, hero, struck } = this;
        SkillUtils.ellipseTargets(skill, hero.location, skill.baseInfo.range, struck);
        // A parameter of 5 takes 100 from a unit with 2000 maximum health, before any defence.
        for (const unit of struck) unit.countHurt((skill.getParam(0) * unit.vo.maxHP.v) / 100, Harm.MAGIC, false);
        EffectManager.addMovieClip(this.clip("thunder"), hero.x, hero.y + 50, skill.layer.obj);
        SoundManager.audio.play("SKILL_BOOM_LEI");
    }

    private clip(name: string): ClipData | null {
        return AssetDict.getFac("SKILL513")?.clip(name) ?? null;
    }
}
