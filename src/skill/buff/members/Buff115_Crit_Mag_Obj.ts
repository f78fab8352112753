import { BuffObj } from "../BuffObj";

/** More critical skills. */
export class Buff115_Crit_Mag_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("CritMag", this.getParam(0));
    }
}
