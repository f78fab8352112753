/*
 * Supplies the magic defence buff id that the inherited stacking uses.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks magic defence. */
export class Skill403_Dao_Gu extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_MAGIC_DEFENCE;
}
