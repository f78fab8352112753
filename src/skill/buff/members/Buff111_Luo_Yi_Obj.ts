/*
 * Applies parameter 0 to both base defences, flooring each separately, so the two gains differ
 * when the bases do.
 */
import { BuffObj } from "../BuffObj";

/** Raises physical and magic defence. */
export class Buff111_Luo_Yi_Obj extends BuffObj {
    protected override readonly skin = "SKILL120";

    protected override startBuff(): void {
        this.change("DefPhy", Math.floor(this.percent(0, this.vo.baseDefPhy.v)));
        this.change("DefMag", Math.floor(this.percent(0, this.vo.baseDefMag.v)));
    }
}
