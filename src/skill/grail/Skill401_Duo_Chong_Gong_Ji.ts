/*
 * Supplies the attack buff id that the inherited stacking works with.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks attack. */
export class Skill401_Duo_Chong_Gong_Ji extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_ATTACK;
}
