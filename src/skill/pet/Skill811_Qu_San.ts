/*
 * Rolls the odds first, then strips the owner's current target, provided that it is still alive.
 */
import { APetTalentSkill } from "../APetTalentSkill";

/** May remove the target's good buffs. */
export class Skill811_Qu_San extends APetTalentSkill {
    override execute(): void {
        if (!this.succeeds()) return;
        const target = this.owner?.curTarget;
        if (target && !target.isDead) target.buff.removeAll(false);
    }
}
