/*
 * Takes away a floored share of base attack, by parameter 0.
 */
import { BuffObj } from "../BuffObj";

/** Lowers the attack. */
export class Debuff202_Attack_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("ATK", -Math.floor(this.percent(0, this.vo.baseATK.v)));
    }
}
