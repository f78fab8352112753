import { BuffObj } from "../BuffObj";

/** Dodges more. */
export class Buff131_Miss_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("MISS", this.getParam(0));
    }
}
