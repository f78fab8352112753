/*
 * Repeats an area hit on one spot by timer, with clip, sound and shake each time. The damage is
 * worked out per target in confirmHurt, so later strikes take their share from the health then
 * left.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { BoomManager } from "../../ui/effects/BoomManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { Skill_Hurt_Obj } from "../Skill_Hurt_Obj";

/** Thunder strikes a place three times. */
export class Skill301_Kuang_Lei_Obj extends Skill_Hurt_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE", "HIT_THUNDER");
        this.keep(new GapTimer()).startNow(0.5, 1.5, this.strike, this.setKill, this);
    }

    private strike(): void {
        const { _center, layer } = this;
        this.countHurt();
        EffectManager.addMovieClip("SKILL301", _center.x, _center.y, layer.obj);
        SoundManager.audio.play("SKILL_BOOM_LEI");
        ShakeEffect.create(true);
        BoomManager.instance.add([30, 31, 38], 20, _center.x, _center.y, 6);
    }

    /** Adds a share of the target's current health, except for units without `isHurtPer`, such as the server's boss. */
    override confirmHurt(target: BaseRole): void {
        const share = target.bool.isHurtPer ? this.getParam(1) * 0.01 : 0;
        // The hurtData is shared by all targets, so its value is set afresh before super uses it.
        // Parameters 200 and 10 give 200 + 100 = 300 at 1000 current health, or 200 without
        // isHurtPer.
        this.hurtData.value.setv(this.getParam(0) + share * target.vo.curHP.v);
        super.confirmHurt(target);
    }
}
