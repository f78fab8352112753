/*
 * Takes away a floored share of base speed, by parameter 0.
 */
import { BuffObj } from "../BuffObj";

/** Lowers the speed. */
export class Debuff208_Speed_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("SPD", -Math.floor(this.percent(0, this.vo.baseSPD.v)));
    }
}
