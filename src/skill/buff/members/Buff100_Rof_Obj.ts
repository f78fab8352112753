import { BuffObj } from "../BuffObj";

/** Raises the rate of fire. */
export class Buff100_Rof_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("ROF", this.getParam(0));
    }
}
