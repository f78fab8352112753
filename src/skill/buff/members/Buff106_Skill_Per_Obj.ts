import { BuffObj } from "../BuffObj";

/** Skills that hurt more. */
export class Buff106_Skill_Per_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("skillPer", this.getParam(0));
    }
}
