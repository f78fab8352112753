import { APetTalentSkill } from "../APetTalentSkill";

/** Raises the attack for the whole battle. */
export class Skill812_Gao_Gong extends APetTalentSkill {
    override execute(): void {
        const { vo } = this.owner!;
        vo.extraATK.add(vo.baseATK.v * this.getParam(0) * 0.01);
        vo.updateATK();
    }
}
