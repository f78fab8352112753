/*
 * Builds one immobilising buff per damage count and rolls for it on each target before the
 * ordinary hit is confirmed.
 */
import type { RigorKind } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A hit that may immobilise its targets, even if they dodge it. */
export abstract class RigorBlow extends Skill_Seq_Obj {
    protected abstract readonly kind: RigorKind;
    private rigor!: BuffData;

    override countHurt(): void {
        // rigor has no value until here, so confirmHurt must not run before it.
        this.rigor = new BuffData(Buff.STUNNED, this.getParam(3), [this.kind]);
        super.countHurt();
    }

    override confirmHurt(target: BaseRole): void {
        if (MathUtils.checkOdds(this.getParam(2))) target.buff.add(this.rigor);
        super.confirmHurt(target);
    }
}
