import { Skill401_Duo_Chong_Gong_Ji } from "./Skill401_Duo_Chong_Gong_Ji";

/** Stacks attack when the hero is hit; the moment stands in the skill's row. */
export class Skill416_Ji_Nu extends Skill401_Duo_Chong_Gong_Ji {}
