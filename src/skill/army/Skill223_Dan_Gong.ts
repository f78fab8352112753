import { Buff } from "../../config/ids/Buff";
import { GainSkill } from "./GainSkill";

/** Raises its rate of fire for a while. */
export class Skill223_Dan_Gong extends GainSkill {
    protected override readonly buffs = [Buff.RATE_OF_FIRE];
    protected override readonly sound = null;
}
