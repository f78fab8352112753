import { APetTalentSkill } from "../APetTalentSkill";

/** Raises the rate of fire for the whole battle. */
export class Skill809_Su_Gong extends APetTalentSkill {
    override execute(): void {
        const { vo } = this.owner!;
        vo.extraROF.add(this.getParam(0));
        vo.updateROF();
    }
}
