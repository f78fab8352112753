/*
 * Extends the inherited blow to a number of random others in range, with the same hurt packet.
 */
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseRole } from "../role/BaseRole";
import { TargetUtils } from "../target/TargetUtils";

/** A beast whose every blow strikes others as well. */
export class Role_Tao_Tie extends BaseRole {
    /** How many others. */
    amount = 0;
    private readonly others: BaseRole[] = [];

    protected override confirmAttack(): void {
        super.confirmAttack();
        const others = TargetUtils.collectRange(this, this.others);
        // Keeps the current target from being struck a second time by this blow. With an amount of
        // 2 and five others, two are hit; an amount of 0 adds none.
        if (this._curTarget && this.targetEnabled) ArrayUtils.remove(this._curTarget, others);
        for (let left = Math.min(this.amount, others.length); left > 0; left--) ArrayUtils.randomOne(others, true).setHurt(this._hurtData);
    }
}
