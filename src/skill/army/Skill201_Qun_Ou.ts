/*
 * Rolls the first parameter as odds, then gives the foe an additional hit that grows with the
 * number of living units in the caster's camp that share its base id.
 */
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { MathUtils } from "../../core/utils/MathUtils";
import { ArmySkill } from "../ArmySkill";

/** An additional hit, stronger for each living unit of the same kind. */
export class Skill201_Qun_Ou extends ArmySkill {
    protected override confirmExe(): void {
        const { caster, foe, hit } = this;
        if (!foe || !MathUtils.checkOdds(this.getParam(0))) return;
        // Five percent of the current attack per counted unit, rounded up: 3 units and 130 attack
        // give ceil(19.5) = 20.
        hit.value.setv(Math.ceil((5 * countKind(caster) * caster.vo.curATK.v) / 100));
        foe.setHurt(hit);
        this.handleExeEnd();
    }
}

function countKind({ camp, vo }: BaseRole): number {
    let count = 0;
    for (const unit of CampManager.instance.getList(camp)) if (!unit.isDead && unit.vo.baseInfo.id === vo.baseInfo.id) count++;
    return count;
}
