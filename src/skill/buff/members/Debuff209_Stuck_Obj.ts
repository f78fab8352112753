/*
 * Changes no attribute and acts only through its STUCK flag.
 */
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Rooted: cannot walk. */
export class Debuff209_Stuck_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.STUCK];
}
