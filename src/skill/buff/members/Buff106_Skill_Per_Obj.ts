/*
 * Adds parameter 0 to skillPer as it stands, without scaling.
 */
import { BuffObj } from "../BuffObj";

/** Raises skill damage. */
export class Buff106_Skill_Per_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("skillPer", this.getParam(0));
    }
}
