import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** No critical blows. */
export class Debuff200_No_Crit_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.NO_CRIT];
}
