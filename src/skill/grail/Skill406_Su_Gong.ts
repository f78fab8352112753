/*
 * Supplies the rate of fire buff id that inherited stacking uses.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks rate of fire. */
export class Skill406_Su_Gong extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_RATE_OF_FIRE;
}
