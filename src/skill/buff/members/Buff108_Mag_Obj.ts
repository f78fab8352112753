import { BuffObj } from "../BuffObj";

/** A charm against magic. */
export class Buff108_Mag_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("DefMag", Math.floor(this.percent(0, this.vo.baseDefMag.v)));
    }
}
