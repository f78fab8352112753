import { ConstRole } from "../../battle/ConstRole";
import { MathUtils } from "../../core/utils/MathUtils";
import { ArmySkill } from "../ArmySkill";
import { BuffData } from "../buff/BuffData";

const CHARMED = 118;

/** Its target stares, but not again at once. */
export class Skill214_You_Huo extends ArmySkill {
    private readonly mark = new BuffData(CHARMED, 5);

    protected override confirmExe(): void {
        const target = this.caster.curTarget;
        if (!target || !MathUtils.checkOdds(this.getParam(0)) || target.buff.isExist(CHARMED)) return;
        target.buff.add(this.mark);
        target.buff.add(new BuffData(204, this.getParam(1), [ConstRole.RIGOR_STUN]));
        this.handleExeEnd();
    }
}
