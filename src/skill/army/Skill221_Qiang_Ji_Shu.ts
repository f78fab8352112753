import { Buff } from "../../config/ids/Buff";
import { GainSkill } from "./GainSkill";

/** Stronger blows. */
export class Skill221_Qiang_Ji_Shu extends GainSkill {
    protected override readonly buffs = [Buff.ATTACK];
}
