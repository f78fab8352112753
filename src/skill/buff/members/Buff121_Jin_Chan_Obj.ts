/*
 * Changes no attribute and acts only through its IMM_DEBUFF flag.
 */
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Immune to harmful buffs. */
export class Buff121_Jin_Chan_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.IMM_DEBUFF];
}
