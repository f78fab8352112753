import { ASkill } from "../ASkill";

/** Additional damage by the target's maximum health. */
export class Skill617_Yong_Wu extends ASkill {
    protected override confirmExe(): void {
        const target = this.owner?.curTarget;
        if (target && !target.isDead) target.setDirectHurt(target.vo.maxHP.v * this.getParam(0) * 0.01);
    }
}
