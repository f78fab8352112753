/*
 * Subtracts parameter 0 from curMana as it stands, without scaling.
 */
import { BuffObj } from "../BuffObj";

/** Attacks bring less mana. */
export class Debuff216_Mana_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("curMana", -this.getParam(0));
    }
}
