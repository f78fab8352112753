/*
 * Subtracts parameter 0 from MISS as it stands, without scaling.
 */
import { BuffObj } from "../BuffObj";

/** Lowers dodge. */
export class Debuff207_Miss_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("MISS", -this.getParam(0));
    }
}
