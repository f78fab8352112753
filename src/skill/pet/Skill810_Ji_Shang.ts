import { APetTalentSkill } from "../APetTalentSkill";

/** Raises skill damage for the whole battle. */
export class Skill810_Ji_Shang extends APetTalentSkill {
    override execute(): void {
        this.owner!.vo.skillPer.v += this.getParam(0);
    }
}
