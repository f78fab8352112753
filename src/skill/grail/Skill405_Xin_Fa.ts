/*
 * Supplies the magic critical buff id that the inherited stacking uses.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks magic critical chance. */
export class Skill405_Xin_Fa extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_MAGIC_CRIT;
}
