import { Skill401_Duo_Chong_Gong_Ji } from "./Skill401_Duo_Chong_Gong_Ji";

/** Each wound is remembered. */
export class Skill416_Ji_Nu extends Skill401_Duo_Chong_Gong_Ji {}
