/*
 * Supplies just the buff id; StackSkill rolls the odds and caps the count.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks physical damage reduction. */
export class Skill414_Shen_You extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_PHYSICAL_REDUCTION;
}
