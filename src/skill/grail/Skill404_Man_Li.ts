import { StackSkill } from "./StackSkill";

/** Critical blows. */
export class Skill404_Man_Li extends StackSkill {
    protected override readonly buffID = 125;
}
