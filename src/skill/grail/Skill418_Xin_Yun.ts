import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";
import type { HurtArg } from "../ASkill";

/** May reduce the damage of a hit to the minimum. */
export class Skill418_Xin_Yun extends AGrailSkill {
    override execute([value]: HurtArg): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        value.setv(0);
        this.showName();
    }
}
