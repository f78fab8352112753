/*
 * Takes the amount, type and defence flag of a hit and deals equal parts of it to the target
 * camp's heroes.
 */
import { TargetUtils } from "../../battle/target/TargetUtils";
import type { HurtData } from "../../battle/vo/HurtData";
import { Unit } from "../../config/ids/Role";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";

/** May return the damage of a hit to the enemy heroes, divided among them. */
export class Skill419_Yi_Hua_Jie_Mu extends AGrailSkill {
    override execute({ value, type, noDef }: HurtData): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        const heroes = TargetUtils.getType(this.targetCamp, Unit.HERO);
        // Leaves before the division by the number of heroes, and without showing the name.
        if (!heroes.length) return;
        // Rounding up can exceed the original: 100 among three heroes is 34 each, 102 in all.
        const part = Math.ceil(value.v / heroes.length);
        for (const hero of heroes) hero.countHurt(part, type.v, noDef);
        this.showName();
    }
}
