import { StackSkill } from "./StackSkill";

/** Quicker blows. */
export class Skill406_Su_Gong extends StackSkill {
    protected override readonly buffID = 127;
}
