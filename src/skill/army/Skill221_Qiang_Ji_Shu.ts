import { Buff } from "../../config/ids/Buff";
import { GainSkill } from "./GainSkill";

/** Raises its attack for a while. */
export class Skill221_Qiang_Ji_Shu extends GainSkill {
    protected override readonly buffs = [Buff.ATTACK];
}
