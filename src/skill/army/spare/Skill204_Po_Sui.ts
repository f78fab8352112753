import { ConstRole } from "../../../battle/ConstRole";
import { SkillUtils } from "../../../battle/factory/SkillUtils";
import { Buff } from "../../../config/ids/Buff";
import { MathUtils } from "../../../core/utils/MathUtils";
import { ArmySkill } from "../../ArmySkill";
import { BuffData } from "../../buff/BuffData";

/** Turns a target of the right kind to stone for a moment. No row has it yet. */
export class Skill204_Po_Sui extends ArmySkill {
    protected override confirmExe(): void {
        const target = this.caster.curTarget;
        if (!target || !MathUtils.checkOdds(this.getParam(0)) || !SkillUtils.isRightUnit(target, this)) return;
        target.buff.add(new BuffData(Buff.STUNNED, 1, [ConstRole.RIGOR_STONE]));
        this.handleExeEnd();
    }
}
