/*
 * Parameter 0 is the flat loss of ROF, parameter 1 the unrounded share of base speed lost.
 */
import { BuffObj } from "../BuffObj";

/** Lowers rate of fire and speed. */
export class Debuff222_Xu_Ruo_Obj extends BuffObj {
    protected override readonly skin = "SKILL166";

    protected override startBuff(): void {
        this.change("ROF", -this.getParam(0));
        this.change("SPD", -this.percent(1, this.vo.baseSPD.v));
    }
}
