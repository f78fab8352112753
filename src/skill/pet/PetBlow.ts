import type { BaseRole } from "../../battle/role/BaseRole";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** The hit of a pet's skill, with an additional effect on each target. */
export abstract class PetBlow extends Skill_Seq_Obj {
    /** Heroes with this main attribute are hit again. */
    protected readonly weak: number | null = null;

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (!target.isDead) this.strikeAgain(target);
    }

    protected strikeAgain(target: BaseRole): void {
        if (target.vo.mainAtt === this.weak) this.hurtMore(target, this.getParam(2) * 0.01);
    }

    /** Repeats a part of the damage, which cannot be dodged. */
    protected hurtMore(target: BaseRole, factor: number): void {
        const { value, type, noDef } = this.hurtData;
        target.countHurt(value.v * factor, type.v, noDef);
    }
}
