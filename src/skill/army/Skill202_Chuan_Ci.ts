import type { HurtData } from "../../battle/vo/HurtData";
import { MathUtils } from "../../core/utils/MathUtils";
import { ArmySkill } from "../ArmySkill";

/** A damage type that is neither physical nor magic: no immunity applies, but magic defence does. */
const PIERCING = 2;

/** May turn an attack into piercing damage. */
export class Skill202_Chuan_Ci extends ArmySkill {
    protected override confirmExe(packet: HurtData): void {
        if (!this.foe || !MathUtils.checkOdds(this.getParam(0))) return;
        packet.type.setv(PIERCING);
        this.handleExeEnd();
    }
}
