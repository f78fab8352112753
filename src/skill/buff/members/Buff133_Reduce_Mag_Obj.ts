import { BuffObj } from "../BuffObj";

/** Takes less from magic. */
export class Buff133_Reduce_Mag_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("ReMag", this.getParam(0));
    }
}
