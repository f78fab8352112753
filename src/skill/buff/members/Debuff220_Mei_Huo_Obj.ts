/*
 * Subtracts the same parameter 0 from both critical chances, without scaling it.
 */
import { BuffObj } from "../BuffObj";

/** Lowers both critical chances. */
export class Debuff220_Mei_Huo_Obj extends BuffObj {
    protected override readonly skin = "SKILL160";

    protected override startBuff(): void {
        this.change("CritPhy", -this.getParam(0));
        this.change("CritMag", -this.getParam(0));
    }
}
