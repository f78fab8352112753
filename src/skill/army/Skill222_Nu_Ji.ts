import { Buff } from "../../config/ids/Buff";
import { GainSkill } from "./GainSkill";

/** Raises its chance of critical hits for a while. */
export class Skill222_Nu_Ji extends GainSkill {
    protected override readonly buffs = [Buff.PHYSICAL_CRIT];
}
