import type { BaseRole } from "../battle/role/BaseRole";
import type { HurtData } from "../battle/vo/HurtData";
import { AssetDict } from "../core/load/AssetDict";
import { SoundManager } from "../core/sound/SoundManager";
import type { ClipData } from "../engine/ClipData";
import { ShakeEffect } from "../ui/effects/ShakeEffect";
import { type ASkill, noHurt } from "./ASkill";
import { ASkillObj } from "./ASkillObj";

/** An effect with damage, which is calculated when the skill is released. */
export class Skill_Hurt_Obj extends ASkillObj {
    /** Pixels by which each hit pushes its target back. */
    hitback = 0;
    /** Played after all targets are hit. */
    sound: string | null = null;
    /** Shakes the screen at the same time. */
    boom = false;
    private _hurtData: HurtData | null = null;

    override initilize(camp: number, skill: ASkill): void {
        super.initilize(camp, skill);
        if (!skill.hurtData) return;
        this._hurtData = skill.hurtData.clone();
        this._hurtData.value.setv(this.getHurtValue());
    }

    countHurt(targets: readonly BaseRole[] = this.collectTargets()): void {
        for (const target of targets) this.confirmHurt(target);
        if (this.sound) SoundManager.audio.play(this.sound);
        if (this.boom) ShakeEffect.create(true);
    }

    /** Applies the hit to one target. */
    confirmHurt(target: BaseRole): void {
        if (this.hitback > 0) target.move.setTweenX(target.x - this.hitback * target.view.scale, 0.5);
        target.setHurt(this.hurtData);
    }

    protected collectTargets(): BaseRole[] {
        return this.skill.collectTarget(this._center);
    }

    protected getHurtValue(): number {
        return this.skill.getHurtValue();
    }

    get hurtData(): HurtData {
        return this._hurtData ?? noHurt(this.baseInfo.id);
    }

    /** Sets effect and sound of a hit; `spark` is the name of a common hit effect or a clip. */
    protected setHit(spark: string | ClipData | null, sound: string | null = null): void {
        this.hurtData.hitSkin = typeof spark === "string" ? AssetDict.getHitSeq(spark) : spark;
        this.hurtData.hitSound = sound;
    }

    /** Multiplies the damage, such as for one of several hits. */
    protected scaleHurt(factor: number): void {
        const { value } = this.hurtData;
        value.setv(value.v * factor);
    }

    /** `scaleHurt`, rounded up to a whole number. */
    protected shareHurt(factor: number): void {
        const { value } = this.hurtData;
        value.setv(Math.ceil(value.v * factor));
    }

    /** A second hit with `factor` times the damage; it copies the effect and sound set so far. */
    protected newHit(factor: number): HurtData {
        const hit = this.hurtData.clone();
        hit.value.setv(this.hurtData.value.v * factor);
        return hit;
    }

    override destroy(): void {
        super.destroy();
        this._hurtData?.clean();
    }
}
