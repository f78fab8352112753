/*
 * Takes away a floored share of base magic defence, by parameter 0.
 */
import { BuffObj } from "../BuffObj";

/** Lowers magic defence. */
export class Debuff201_Mag_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("DefMag", -Math.floor(this.percent(0, this.vo.baseDefMag.v)));
    }
}
