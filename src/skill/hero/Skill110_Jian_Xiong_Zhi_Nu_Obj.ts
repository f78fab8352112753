/*
 * All the work is done at creation: the damage step runs at once and the object then ends itself.
 * confirmHurt decides for each target between instant death and the normal hit.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { Unit } from "../../config/ids/Role";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Hurt_Obj } from "../Skill_Hurt_Obj";

/** May kill soldiers in the area at once; hurts the others, who cannot deal critical hits for a while. */
export class Skill110_Jian_Xiong_Zhi_Nu_Obj extends Skill_Hurt_Obj {
    protected override overCreate(): void {
        // Must be in the hurt data before countHurt, which runs a few lines below.
        this.hurtData.buffs.push(new BuffData(Buff.NO_CRIT, this.getParam(2)));
        this.sound = "SKILL_KILL";
        this.countHurt();
        this.setKill();
    }

    override confirmHurt(target: BaseRole): void {
        const doomed = target.vo.unitType === Unit.SOLDIER && MathUtils.checkOdds(this.getParam(1));
        if (doomed) {
            // Ten times the maximum, so 2000 for a soldier with 200 health. This path skips the
            // normal hit and with it the buff in the hurt data.
            target.setDirectHurt(10 * target.vo.maxHP.v);
            this.boom = true;
        } else super.confirmHurt(target);
        EffectManager.addMovieClip(this.clip(doomed ? "kill" : "hit"), target.x, target.centerY, this.layer.front);
    }
}
