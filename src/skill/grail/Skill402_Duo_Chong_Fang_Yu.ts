/*
 * Supplies the physical defence buff id that the inherited stacking works with.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks physical defence. */
export class Skill402_Duo_Chong_Fang_Yu extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_PHYSICAL_DEFENCE;
}
