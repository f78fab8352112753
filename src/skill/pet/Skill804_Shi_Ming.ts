import { APetTalentSkill } from "../APetTalentSkill";

/** A kill may heal the pet. */
export class Skill804_Shi_Ming extends APetTalentSkill {
    override execute(): void {
        const { owner } = this;
        if (owner?.curTarget?.isDead && this.succeeds()) owner.setCure(owner.vo.maxHP.v * this.getParam(1) * 0.01);
    }
}
