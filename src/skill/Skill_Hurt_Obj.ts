import type { BaseRole } from "../battle/role/BaseRole";
import type { HurtData } from "../battle/vo/HurtData";
import { AssetDict } from "../core/load/AssetDict";
import { SoundManager } from "../core/sound/SoundManager";
import type { ClipData } from "../engine/ClipData";
import { ShakeEffect } from "../ui/effects/ShakeEffect";
import { type ASkill, noHurt } from "./ASkill";
import { ASkillObj } from "./ASkillObj";

/** An effect that strikes: what a hit is worth is settled when it is released. */
export class Skill_Hurt_Obj extends ASkillObj {
    /** Pixels by which each hit throws its target back. */
    hitback = 0;
    /** Sounds after all are hit. */
    sound: string | null = null;
    /** The screen shakes then. */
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

    /** What happens to each who is hit. */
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

    /** What a target shows and sounds like: a clip of the common sparks, or another. */
    protected setHit(spark: string | ClipData | null, sound: string | null = null): void {
        this.hurtData.hitSkin = typeof spark === "string" ? AssetDict.getHitSeq(spark) : spark;
        this.hurtData.hitSound = sound;
    }

    /** Each of several hits deals its part. */
    protected scaleHurt(factor: number): void {
        const { value } = this.hurtData;
        value.setv(value.v * factor);
    }

    /** The same in whole points. */
    protected shareHurt(factor: number): void {
        const { value } = this.hurtData;
        value.setv(Math.ceil(value.v * factor));
    }

    /** A second hit beside its own, `factor` times as hard, with the sparks that one has by now. */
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
