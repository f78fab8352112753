import { BuffObj } from "../BuffObj";

/** Dodges less. */
export class Debuff207_Miss_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("MISS", -this.getParam(0));
    }
}
