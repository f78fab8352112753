/*
 * Subtracts parameter 0 from curePer as it stands, without scaling.
 */
import { BuffObj } from "../BuffObj";

/** Reduces healing received. */
export class Debuff218_Cure_Per_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("curePer", -this.getParam(0));
    }
}
