import type { HurtData } from "../../battle/vo/HurtData";
import { MathUtils } from "../../core/utils/MathUtils";
import { ArmySkill } from "../ArmySkill";

/** Neither physical nor magic: nobody is immune to it, and only magic defence is in its way. */
const PIERCING = 2;

/** A thrust that goes through. */
export class Skill202_Chuan_Ci extends ArmySkill {
    protected override confirmExe(packet: HurtData): void {
        if (!this.foe || !MathUtils.checkOdds(this.getParam(0))) return;
        packet.type.setv(PIERCING);
        this.handleExeEnd();
    }
}
