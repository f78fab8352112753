/*
 * Changes no attribute and acts only through its NO_POWER flag.
 */
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Attacks bring no mana. */
export class Debuff211_No_Power_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.NO_POWER];
}
