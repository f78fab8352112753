/*
 * Adds the crowd bonus, deals the damage at once, covers the area with dust and then ends itself.
 * Each confirmed target also rolls separately for an attack cut.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Hurt_Obj } from "../Skill_Hurt_Obj";

/** Hits all enemies, with more damage the more of them there are. */
export class Skill114_Ben_Xi_Obj extends Skill_Hurt_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        // Each enemy adds 5 percent of the current attack: ten enemies and an attack of 200 give
        // 100 more for every target. It must come before countHurt to take effect.
        this.hurtData.value.add(this.collectTargets().length * this.caster.vo.curATK.v * 0.05);
        this.sound = "SKILL_BEN_XI";
        this.countHurt();
        const { rect } = this;
        // Eight columns from the left edge: a width of 803 gives a gap of 100, with random
        // heights.
        const gap = Math.floor(rect.width / 8);
        for (let i = 0; i < 8; i++) this.showDust(rect.left + i * gap, MathUtils.randRectY(rect));
        this.setKill();
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (MathUtils.checkOdds(this.getParam(1))) target.buff.add(new BuffData(Buff.ATTACK_CUT, this.getParam(3), [this.getParam(2)]));
        this.showDust(target.x, target.y + 1);
    }

    private showDust(x: number, y: number): void {
        EffectManager.addMovieClip(this.clip(), x, y, this.layer.obj, this.facing);
    }
}
