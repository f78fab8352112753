/*
 * Adds parameter 0 to RePhy as it stands, without scaling.
 */
import { BuffObj } from "../BuffObj";

/** Reduces physical damage. */
export class Buff132_Reduce_Phy_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("RePhy", this.getParam(0));
    }
}
