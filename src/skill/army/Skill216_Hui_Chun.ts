/*
 * Heals one random soldier of its camp that is below full health, leaving out units flagged
 * `isCall`.
 */
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Unit } from "../../config/ids/Role";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { ArmySkill } from "../ArmySkill";

/** Heals a random wounded soldier of its camp. */
export class Skill216_Hui_Chun extends ArmySkill {
    protected override confirmExe(): void {
        const wounded = TargetUtils.getType(this.camp, Unit.SOLDIER).filter(({ vo, bool }) => vo.curHP.v < vo.maxHP.v && !bool.isCall);
        if (!wounded.length) return;
        const one = ArrayUtils.randomOne(wounded);
        // A flat part plus a percentage of the maximum: parameters 20 and 5 with 600 health heal
        // 50.
        one.setCure(this.getParam(0) + (this.getParam(1) * one.vo.maxHP.v) / 100);
    }
}
