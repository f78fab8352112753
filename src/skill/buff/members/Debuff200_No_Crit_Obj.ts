/*
 * Changes no attribute and acts only through its NO_CRIT flag.
 */
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Cannot deal critical hits. */
export class Debuff200_No_Crit_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.NO_CRIT];
}
