import { Buff } from "../../config/ids/Buff";
import { GainSkill } from "./GainSkill";

/** Reduces physical and magic damage for a while. */
export class Skill219_Ying_Hua extends GainSkill {
    protected override readonly buffs = [Buff.PHYSICAL_REDUCTION, Buff.MAGIC_REDUCTION];
    protected override readonly sound = "SKILL_BUFF_GOLD";
}
