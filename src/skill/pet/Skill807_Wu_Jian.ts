/*
 * Lowers the passed value in place, so the caller sees the result: parameter 1 of 30 turns 200
 * into 140.
 */
import { Harm } from "../../config/ids/Harm";
import { APetTalentSkill } from "../APetTalentSkill";
import type { HurtArg } from "../ASkill";

/** May reduce physical damage taken. */
export class Skill807_Wu_Jian extends APetTalentSkill {
    protected readonly type: number = Harm.PHYSICAL;

    override execute([value, type]: HurtArg): void {
        if (type === this.type && this.succeeds()) value.setv(value.v * (1 - this.getParam(1) * 0.01));
    }
}
