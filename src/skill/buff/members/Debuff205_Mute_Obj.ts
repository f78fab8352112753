/*
 * Changes no attribute and acts only through its MUTE flag.
 */
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Cannot release skills. */
export class Debuff205_Mute_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.MUTE];
}
