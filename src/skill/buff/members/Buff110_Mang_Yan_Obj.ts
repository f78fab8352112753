/*
 * Parameter 0 sets the unrounded share of base speed gained, parameter 1 the flat critical chance.
 */
import { BuffObj } from "../BuffObj";

/** Raises speed and physical critical chance. */
export class Buff110_Mang_Yan_Obj extends BuffObj {
    protected override readonly skin = "SKILL115";

    protected override startBuff(): void {
        this.change("CritPhy", this.getParam(1));
        this.change("SPD", this.percent(0, this.vo.baseSPD.v));
    }
}
