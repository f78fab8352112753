/*
 * Supplies just the buff id, which StackSkill counts and adds.
 */
import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Stacks magic damage reduction. */
export class Skill415_Shen_Fa extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_MAGIC_REDUCTION;
}
