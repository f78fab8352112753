import { BuffObj } from "../BuffObj";

/** Open to magic. */
export class Debuff201_Mag_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("DefMag", -Math.floor(this.percent(0, this.vo.baseDefMag.v)));
    }
}
