import { BuffObj } from "../BuffObj";

/** Fury: strong against magic, open to blades. */
export class Buff109_Ni_Fan_Obj extends BuffObj {
    protected override readonly skin = "SKILL138";

    protected override startBuff(): void {
        this.change("ATK", Math.floor(this.percent(0, this.vo.baseATK.v)));
        this.change("ReMag", this.getParam(1));
        this.change("hurtPhyPer", 50);
    }
}
