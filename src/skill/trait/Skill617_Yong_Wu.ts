import { ASkill } from "../ASkill";

/** The bigger they are, the harder they fall. */
export class Skill617_Yong_Wu extends ASkill {
    protected override confirmExe(): void {
        const target = this.owner?.curTarget;
        if (target && !target.isDead) target.setDirectHurt(target.vo.maxHP.v * this.getParam(0) * 0.01);
    }
}
