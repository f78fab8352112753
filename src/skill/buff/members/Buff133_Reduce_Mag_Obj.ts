/*
 * Adds parameter 0 to ReMag as it stands, without scaling.
 */
import { BuffObj } from "../BuffObj";

/** Reduces magic damage. */
export class Buff133_Reduce_Mag_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("ReMag", this.getParam(0));
    }
}
