import { GainSkill } from "./GainSkill";

/** Hardened against blows and magic. */
export class Skill219_Ying_Hua extends GainSkill {
    protected override readonly buffs = [132, 133];
    protected override readonly sound = "SKILL_BUFF_GOLD";
}
