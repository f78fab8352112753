/*
 * Rolls the chance in parameter 0, then shows the name, starts the effect and tells the owner's
 * listeners, in that order.
 */
import { SkillManager } from "../battle/manager/SkillManager";
import { RoleEvent } from "../battle/role/RoleEvent";
import { MathUtils } from "../core/utils/MathUtils";
import { ASkill } from "./ASkill";

/** The active skill of a pet, released at random. */
export class PetActiveSkill extends ASkill {
    override execute(_arg: unknown = null): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.showName();
        this.release();
        this.owner?.dispatchRoleEvent(RoleEvent.DISPATCH_PET_ACTIVE, this);
    }

    release(): void {
        // Done here and not in execute, so that a direct call of release counts the crit too.
        this.countCrit();
        SkillManager.instance.create(this.camp, this)?.start(0, 0);
    }
}
