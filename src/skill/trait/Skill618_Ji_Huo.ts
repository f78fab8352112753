import { CampManager } from "../../battle/manager/CampManager";
import { ASkill } from "../ASkill";

/** The more enemies, the harder it strikes. */
export class Skill618_Ji_Huo extends ASkill {
    protected override confirmExe(): void {
        const { owner } = this;
        const target = owner?.curTarget;
        if (target && !target.isDead) target.setDirectHurt(owner.vo.curATK.v * CampManager.instance.getNum(this.targetCamp) * 0.01);
    }
}
