import { BuffObj } from "../BuffObj";

/** Raises the physical critical chance. */
export class Buff107_Crit_Phy_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("CritPhy", this.getParam(0));
    }
}
