/*
 * Adds parameter 0 to MISS as it stands, without scaling.
 */
import { BuffObj } from "../BuffObj";

/** Raises dodge. */
export class Buff131_Miss_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("MISS", this.getParam(0));
    }
}
