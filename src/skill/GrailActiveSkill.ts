/*
 * Rolls the chance in parameter 0 and, on success, starts the grail's effect and shows its name.
 */
import { SkillManager } from "../battle/manager/SkillManager";
import { MathUtils } from "../core/utils/MathUtils";
import { AGrailSkill } from "./AGrailSkill";

/** A grail's attack, released at random. */
export class GrailActiveSkill extends AGrailSkill {
    override execute(_arg: unknown = null): void {
        if (MathUtils.checkOdds(this.getParam(0))) this.release();
    }

    protected release(): void {
        const { owner, hurtData } = this;
        if (owner && hurtData) {
            // Set before create, because Skill_Hurt_Obj clones hurtData in initilize and a later
            // change would not reach that clone.
            hurtData.isCrit = MathUtils.checkOdds(owner.vo.curCritMag.v);
            if (hurtData.isCrit) owner.word.showCrit(false);
        }
        SkillManager.instance.create(this.camp, this)?.start(0, 0);
        this.showName();
    }
}
