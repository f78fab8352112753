import { Buff } from "../../config/ids/Buff";
import { GainSkill } from "./GainSkill";

/** More critical blows. */
export class Skill222_Nu_Ji extends GainSkill {
    protected override readonly buffs = [Buff.PHYSICAL_CRIT];
}
