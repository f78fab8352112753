import { SkillManager } from "../battle/manager/SkillManager";
import { OddSkill } from "./OddSkill";

/** Creates its effect on the field with a certain chance. */
export class OddActiveSkill extends OddSkill {
    protected override confirmExe(): void {
        SkillManager.instance.create(this.camp, this)?.start(0, 0);
    }
}
