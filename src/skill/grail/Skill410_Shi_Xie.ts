import type { HurtData } from "../../battle/vo/HurtData";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";

/** May heal the attacker by a share of the damage. */
export class Skill410_Shi_Xie extends AGrailSkill {
    override execute({ value }: HurtData): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.caster.setCure((this.getParam(1) * value.v) / 100);
        this.showName();
    }
}
