/*
 * On each process step, heals a share of maximum health set by parameter 0.
 */
import { Ink } from "../../../engine/inks";
import { BuffObj } from "../BuffObj";

/** Heals a share of the health at intervals. */
export class Buff120_Liao_Shang_Gao_Obj extends BuffObj {
    protected override onProcess(): void {
        const { _target: target, vo } = this;
        if (target.isDead || vo.hpPer >= 1) return;
        // Rounded up, so a tiny positive share still heals one point.
        const value = Math.ceil(this.percent(0, vo.maxHP.v));
        target.setCure(value, false);
        target.word.addPop(`+${value}`, Ink.good, 12, target.height / 2);
    }
}
