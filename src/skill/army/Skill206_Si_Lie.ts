/*
 * Takes a percentage of the target's current health as direct damage and leaves a timed mark,
 * which blocks the skill on that target while it lasts.
 */
import { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { ArmySkill } from "../ArmySkill";
import { BuffData } from "../buff/BuffData";

/** May remove a share of the target's current health. */
export class Skill206_Si_Lie extends ArmySkill {
    private readonly mark = new BuffData(Buff.TORN, 5);

    protected override confirmExe(): void {
        const target = this.caster.curTarget;
        if (!target?.bool.isHurtPer || !MathUtils.checkOdds(this.getParam(0)) || target.buff.isExist(Buff.TORN)) return;
        target.buff.add(this.mark);
        // With 8 percent and 990 current health the damage is ceil(79.2) = 80.
        target.setDirectHurt(Math.ceil((this.getParam(1) * target.vo.curHP.v) / 100));
        this.handleExeEnd();
    }
}
