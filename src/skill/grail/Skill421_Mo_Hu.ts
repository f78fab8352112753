/*
 * Supplies just the buff id that StackSkill counts and adds.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks dodge. */
export class Skill421_Mo_Hu extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_DODGE;
}
