import { TargetUtils } from "../../battle/target/TargetUtils";
import type { HurtData } from "../../battle/vo/HurtData";
import { Unit } from "../../config/ids/Role";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";

/** What hit it hits the heroes of the other side too, each with his part. */
export class Skill419_Yi_Hua_Jie_Mu extends AGrailSkill {
    override execute({ value, type, noDef }: HurtData): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        const heroes = TargetUtils.getType(this.targetCamp, Unit.HERO);
        if (!heroes.length) return;
        const part = Math.ceil(value.v / heroes.length);
        for (const hero of heroes) hero.countHurt(part, type.v, noDef);
        this.showName();
    }
}
