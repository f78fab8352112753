import { SkillManager } from "../battle/manager/SkillManager";
import type { Aim } from "./ASkill";
import { PackSkill } from "./PackSkill";

/** An item that creates an effect where the player aims. */
export class PackActiveSkill extends PackSkill {
    protected override confirmExe([x, y]: Aim): void {
        this.handleExeEnd();
        SkillManager.instance.create(this.camp, this)?.start(x, y);
    }
}
