import type { HurtData } from "../../battle/vo/HurtData";
import { MathUtils } from "../../core/utils/MathUtils";
import { ArmySkill } from "../ArmySkill";

/** May strengthen an attack, each time by more, until the last step resets it. */
export class Skill209_Zhan_Yi extends ArmySkill {
    private step = 0;

    protected override confirmExe({ value }: HurtData): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.step++;
        value.add(Math.ceil((value.v * this.getParam(1) * this.step) / 100));
        if (this.step >= this.getParam(2)) this.step = 0;
        this.handleExeEnd();
    }
}
