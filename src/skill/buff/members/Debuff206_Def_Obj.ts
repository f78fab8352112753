/*
 * Takes away a floored share of base physical defence, by parameter 0.
 */
import { BuffObj } from "../BuffObj";

/** Lowers physical defence. */
export class Debuff206_Def_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("DefPhy", -Math.floor(this.percent(0, this.vo.baseDefPhy.v)));
    }
}
