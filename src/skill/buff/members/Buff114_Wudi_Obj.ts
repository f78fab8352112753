/*
 * Changes no attribute and acts only through its WUDI flag.
 */
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Invincible. */
export class Buff114_Wudi_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.WUDI];
}
