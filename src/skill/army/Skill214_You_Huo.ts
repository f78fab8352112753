/*
 * Puts two buffs on the current target after a successful roll: a stun for the time in parameter
 * 1, and a mark that blocks the next stun by this skill.
 */
import { ConstRole } from "../../battle/ConstRole";
import { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { ArmySkill } from "../ArmySkill";
import { BuffData } from "../buff/BuffData";

/** May stun its target, which is then immune to it for a few seconds. */
export class Skill214_You_Huo extends ArmySkill {
    private readonly mark = new BuffData(Buff.CHARMED, 5);

    protected override confirmExe(): void {
        const target = this.caster.curTarget;
        if (!target || !MathUtils.checkOdds(this.getParam(0)) || target.buff.isExist(Buff.CHARMED)) return;
        // Mark and stun start together, so a stun time of 2 leaves 3 of immunity afterwards.
        target.buff.add(this.mark);
        target.buff.add(new BuffData(Buff.STUNNED, this.getParam(1), [ConstRole.RIGOR_STUN]));
        this.handleExeEnd();
    }
}
