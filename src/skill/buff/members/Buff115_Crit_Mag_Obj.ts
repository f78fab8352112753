import { BuffObj } from "../BuffObj";

/** Raises the magic critical chance. */
export class Buff115_Crit_Mag_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("CritMag", this.getParam(0));
    }
}
