import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Nothing harms it. */
export class Buff114_Wudi_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.WUDI];
}
