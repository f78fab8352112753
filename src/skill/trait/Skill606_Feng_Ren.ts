/*
 * Gives an attack a percentage chance, parameter 0, to kill the current target through
 * `strikeDead`; owners with a ranged skin are excluded.
 */
import { MathUtils } from "../../core/utils/MathUtils";
import { ASkill } from "../ASkill";
import { strikeDead } from "./strikeDead";

/** A melee attack may kill at once. */
export class Skill606_Feng_Ren extends ASkill {
    protected override confirmExe(): void {
        const { owner } = this;
        const target = owner?.curTarget;
        if (!target || target.isDead || owner?.vo.skinInfo.isFar) return;
        if (MathUtils.checkOdds(this.getParam(0))) strikeDead(target);
    }
}
