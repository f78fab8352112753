import { StackSkill } from "./StackSkill";

/** Critical skills. */
export class Skill405_Xin_Fa extends StackSkill {
    protected override readonly buffID = 126;
}
