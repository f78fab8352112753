/*
 * Adds a floored share of base attack, set by parameter 0.
 */
import { BuffObj } from "../BuffObj";

/** Raises the attack. */
export class Buff101_Attack_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("ATK", Math.floor(this.percent(0, this.vo.baseATK.v)));
    }
}
