/*
 * Subtracts both current defences as read at the start, not the base values.
 */
import { BuffObj } from "../BuffObj";

/** Removes physical and magic defence. */
export class Debuff224_Mi_Xiang_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("DefPhy", -this.vo.curDefPhy.v);
        this.change("DefMag", -this.vo.curDefMag.v);
    }
}
