/*
 * Deals direct damage of one percent of the owner's attack for each enemy counted: an attack of
 * 300 against 8 enemies adds 24.
 */
import { CampManager } from "../../battle/manager/CampManager";
import { ASkill } from "../ASkill";

/** Additional damage by the number of enemies. */
export class Skill618_Ji_Huo extends ASkill {
    protected override confirmExe(): void {
        const { owner } = this;
        const target = owner?.curTarget;
        if (target && !target.isDead) target.setDirectHurt(owner.vo.curATK.v * CampManager.instance.getNum(this.targetCamp) * 0.01);
    }
}
