import { BuffObj } from "../BuffObj";

/** Attacks bring more mana. */
export class Buff113_Mana_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("curMana", this.getParam(0));
    }
}
