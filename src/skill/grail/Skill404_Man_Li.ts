/*
 * Supplies the physical critical buff id that the inherited stacking uses.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks physical critical chance. */
export class Skill404_Man_Li extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_PHYSICAL_CRIT;
}
