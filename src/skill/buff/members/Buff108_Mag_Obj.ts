/*
 * Adds a floored share of base magic defence, set by parameter 0.
 */
import { BuffObj } from "../BuffObj";

/** Raises magic defence. */
export class Buff108_Mag_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("DefMag", Math.floor(this.percent(0, this.vo.baseDefMag.v)));
    }
}
