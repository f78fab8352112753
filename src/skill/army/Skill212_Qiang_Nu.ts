/*
 * Adds a percentage of the caster's current attack to the hit: 30 percent of 150 adds 45.
 */
import type { HurtData } from "../../battle/vo/HurtData";
import { ArmySkill } from "../ArmySkill";

/** More damage by each shot. */
export class Skill212_Qiang_Nu extends ArmySkill {
    protected override confirmExe({ value }: HurtData): void {
        if (this.foe) value.add((this.getParam(0) * this.caster.vo.curATK.v) / 100);
    }
}
