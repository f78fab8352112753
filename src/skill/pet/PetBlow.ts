import type { BaseRole } from "../../battle/role/BaseRole";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** What a pet's blow does beyond the blow. */
export abstract class PetBlow extends Skill_Seq_Obj {
    /** The main attribute of those who are hurt again. */
    protected readonly weak: number | null = null;

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (!target.isDead) this.strikeAgain(target);
    }

    protected strikeAgain(target: BaseRole): void {
        if (target.vo.mainAtt === this.weak) this.hurtMore(target, this.getParam(2) * 0.01);
    }

    /** A part of the blow once more, which nobody can dodge. */
    protected hurtMore(target: BaseRole, factor: number): void {
        const { value, type, noDef } = this.hurtData;
        target.countHurt(value.v * factor, type.v, noDef);
    }
}
