/*
 * Changes no attribute and acts only through its IMM_MAG flag.
 */
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Immune to magic. */
export class Buff119_Mo_Mian_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.IMM_MAG];
}
