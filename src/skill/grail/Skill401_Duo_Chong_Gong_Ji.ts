import { StackSkill } from "./StackSkill";

/** Attack upon attack. */
export class Skill401_Duo_Chong_Gong_Ji extends StackSkill {
    protected override readonly buffID = 122;
}
