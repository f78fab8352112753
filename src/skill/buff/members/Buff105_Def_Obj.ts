/*
 * Adds a floored share of base physical defence, set by parameter 0.
 */
import { BuffObj } from "../BuffObj";

/** Raises physical defence. */
export class Buff105_Def_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("DefPhy", Math.floor(this.percent(0, this.vo.baseDefPhy.v)));
    }
}
