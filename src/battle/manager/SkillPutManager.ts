/*
 * Leads a skill from the button press to its execution. A press is checked first, then the skill
 * is remembered and either released at once or handed to the circle or lane drag, which calls back
 * with the chosen point. The unit's state is checked only at that release, because it can change
 * while the player is aiming. Both drags must exist before aimed skills are started.
 */
import type { PointData } from "pixi.js";
import { SkillInforVO } from "../../config/hero/SkillInforVO";
import { SkillRange, SkillRelease } from "../../config/hero/SkillRange";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { single } from "../../engine/single";
import type { ASkill } from "../../skill/ASkill";
import { BuffEffect } from "../../skill/buff/BuffEffect";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BattleText } from "../BattleText";
import { SkillCircleDrag } from "../screen/SkillCircleDrag";
import { SkillRectDrag } from "../screen/SkillRectDrag";
import { SkillManager } from "./SkillManager";

/** Takes a pressed skill button through aiming to the skill's release. */
export class SkillPutManager {
    static get instance(): SkillPutManager {
        return single(SkillPutManager);
    }

    private skill: ASkill | null = null;
    private circle: SkillCircleDrag | null = null;
    private lane: SkillRectDrag | null = null;

    initilize(): void {
        this.circle = new SkillCircleDrag(this.checkRelease, this);
        this.lane = new SkillRectDrag(this.checkRelease, this);
    }

    /** The point is the button's place on the stage. */
    start(point: PointData, skill: ASkill): void {
        // Cooldown and mana are checked before the used-up case, so a skill to which both apply
        // only gives the error sound.
        if (skill.isCooldown || skill.isLackMana) {
            SoundManager.audio.play("AUDIO_ERROR");
            return;
        }
        // `execute` tells the player so; no aiming for that.
        if (skill.isUsedUp) {
            skill.execute();
            return;
        }
        // Has to be set before checkRelease, which takes the skill from this field and not from an
        // argument.
        this.skill = skill;
        const { rangeType, release } = skill.baseInfo;
        // Skills that need no aiming go through the same checks as aimed ones, with 0, 0 as their
        // point.
        if (rangeType !== SkillRange.AIMED) this.checkRelease();
        else if (release === SkillRelease.CIRCLE) this.circle?.start(point, skill);
        else if (release === SkillRelease.LANE) this.lane?.start(point, skill);
    }

    checkRelease(x = 0, y = 0): void {
        const { skill } = this;
        // The skill may have been killed during the aiming. Skills without an owner, such as those
        // of items and talents, skip the unit check.
        if (!skill || skill.kill || (skill.owner && !this.checkHero(skill))) return;
        skill.execute([x, y]);
        // Sent after `execute`, and only for skills with the lord's label.
        if (skill.baseInfo.label === SkillInforVO.LORD) EventManager.dispatchEvent(EventName.RELEASE_LORD_SKILL);
    }

    /** Tells the player why a unit cannot use its skill now. */
    checkHero(skill: ASkill): boolean {
        // Call this only for a skill with an owner. The first reason that fits is the only one
        // shown: a fallen unit under RIGOR is reported as fallen.
        const owner = skill.owner!;
        if (owner.isDead)
            EffectManager.addWordText(Lang.load(BattleText.HERO_FALLEN), Layers.hw, Layers.hh, Layers.popLayer, Ink.accent, 18, 1);
        else if (owner.buff.hasEffect(BuffEffect.RIGOR) || owner.buff.hasEffect(BuffEffect.MUTE))
            owner.word.addPop(Lang.load(BattleText.SKILL_BLOCKED), Ink.lack);
        else if (!SkillManager.instance.checkPut(skill.baseInfo, owner)) owner.word.addPop(Lang.load(BattleText.NO_TARGET), Ink.lack);
        else return true;
        // Reached only when one of the reasons above applied; the last branch has already returned
        // true.
        SoundManager.audio.play("AUDIO_ERROR");
        return false;
    }

    stop(): void {
        this.circle?.stop();
        this.lane?.stop();
    }

    clean(): void {
        // With no skill remembered, a late checkRelease does nothing.
        this.skill = null;
        this.circle?.destroy();
        this.lane?.destroy();
        this.circle = this.lane = null;
    }
}
