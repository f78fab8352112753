import { BuffObj } from "../BuffObj";

/** Lowers the rate of fire. */
export class Debuff212_Rof_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("ROF", -this.getParam(0));
    }
}
