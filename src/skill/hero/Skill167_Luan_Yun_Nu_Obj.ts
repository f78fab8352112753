/*
 * Fires volleys on a timer from a point in front of the caster, and lowers the dodge of enemies
 * there once the last one is over. Damage and debuff both find their targets through
 * collectTargets, so they use the same rectangle.
 */
import type { PointData } from "pixi.js";
import { SkillUtils } from "../../battle/factory/SkillUtils";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { GapTimer } from "../../core/timer/GapTimer";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";

/** Several volleys that hit all enemies in front of the hero, following his direction. */
export class Skill167_Luan_Yun_Nu_Obj extends Skill_Run_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_PURPLE", "HIT_SWORD");
        // Three volleys fit the timer below, 1.5 / 0.5 = 3, and together they deal 0.999 of the
        // damage.
        this.shareHurt(0.333);
        this.sound = "SKILL_LUAN_YUN_NU";
        this.keep(new GapTimer()).startNow(0.5, 1.5, this.shoot, this.finish, this);
    }

    private shoot(): void {
        const { caster } = this;
        // A caster who falls between two volleys ends the skill, and finish then gives no debuff.
        if (caster.isDeadKill) {
            this.setKill();
            return;
        }
        this.countHurt();
        const { x, y } = this.front;
        EffectManager.addMovieClip(this.clip(), x, y, this.layer.front, caster.view.scale);
    }

    private finish(): void {
        // Targets are collected afresh, so the debuff reaches those who stand there now, not those
        // hit earlier.
        if (!this.kill) this.give(this.collectTargets(), new BuffData(Buff.DODGE_CUT, 5, [this.getParam(1)]));
    }

    protected override collectTargets(): BaseRole[] {
        const { range } = this.baseInfo;
        return SkillUtils.rectTargets(this.skill, this.front, range, range / 2);
    }

    private get front(): PointData {
        const { centerY, view, x } = this.caster;
        // The scale carries the direction in its sign: from x 400, a scale of 1 gives 550 and -1
        // gives 250.
        return { x: x + 150 * view.scale, y: centerY };
    }
}
