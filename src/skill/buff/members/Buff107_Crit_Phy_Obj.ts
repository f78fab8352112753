import { BuffObj } from "../BuffObj";

/** More critical blows. */
export class Buff107_Crit_Phy_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("CritPhy", this.getParam(0));
    }
}
