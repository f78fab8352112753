/*
 * Puts the unit into the animal status under the form named by the first raw parameter, and back
 * to standing at the end.
 */
import { ConstRole } from "../../../battle/ConstRole";
import { EffectManager } from "../../../ui/effects/EffectManager";
import { BuffObj } from "../BuffObj";

/** Transformed into a scarecrow or an animal, which cannot act. */
export class Debuff223_Animal_Obj extends BuffObj {
    protected override startBuff(): void {
        const { _target: target } = this;
        // Set before the status change, so the form is already known when that change runs.
        target.buff.animal = this.param[0] as string;
        target.changeStatus(ConstRole.AI_ANIMAL, true);
        EffectManager.addMovieClip("SEQ_SMOKE", target.x, target.centerY, this.layer.front);
    }

    protected override stopBuff(): void {
        super.stopBuff();
        if (this._target.curStatus === ConstRole.AI_ANIMAL) this._target.changeStatus(ConstRole.AI_STAND, true, true);
    }
}
