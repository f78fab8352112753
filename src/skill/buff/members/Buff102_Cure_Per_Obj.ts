/*
 * Adds parameter 0 to curePer as it stands, without scaling.
 */
import { BuffObj } from "../BuffObj";

/** Increases healing received. */
export class Buff102_Cure_Per_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("curePer", this.getParam(0));
    }
}
