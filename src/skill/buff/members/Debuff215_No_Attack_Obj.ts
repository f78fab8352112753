/*
 * Carries the NO_ATK flag and, if the bearer is attacking at the start, requests the attack status
 * for it again.
 */
import { ConstRole } from "../../../battle/ConstRole";
import { BuffEffect, type BuffFlag } from "../BuffEffect";
import { BuffObj } from "../BuffObj";

/** Disarmed: cannot attack. */
export class Debuff215_No_Attack_Obj extends BuffObj {
    override readonly effects: BuffFlag[] = [BuffEffect.NO_ATK];

    protected override startBuff(): void {
        if (this._target.bool.isAttacking) this._target.changeStatus(ConstRole.AI_ATTACK, true);
    }
}
