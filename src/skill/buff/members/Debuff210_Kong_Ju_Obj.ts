/*
 * Adds the whole base speed once more and puts the unit into the escape status for as long as the
 * buff runs.
 */
import { ConstRole } from "../../../battle/ConstRole";
import { BuffObj } from "../BuffObj";

/** Panic: runs around at double speed. */
export class Debuff210_Kong_Ju_Obj extends BuffObj {
    protected override startBuff(): void {
        this.change("SPD", this.vo.baseSPD.v);
        this._target.changeStatus(ConstRole.AI_ESCAPE, true);
    }

    protected override stopBuff(): void {
        super.stopBuff();
        // A unit that has since moved to another status keeps it.
        if (this._target.curStatus === ConstRole.AI_ESCAPE) this._target.changeStatus(ConstRole.AI_STAND, true, true);
    }

    override update(): void {
        super.update();
        if (this.seq) this.seq.scale.x = -this._target.view.scale;
    }
}
