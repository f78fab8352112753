/*
 * Changes no attribute and acts only through its NO_CURE flag.
 */
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Cannot be healed. */
export class Debuff213_No_Cure_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.NO_CURE];
}
