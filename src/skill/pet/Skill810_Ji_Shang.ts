import { APetTalentSkill } from "../APetTalentSkill";

/** Its skills hurt more. */
export class Skill810_Ji_Shang extends APetTalentSkill {
    override execute(): void {
        this.owner!.vo.skillPer.v += this.getParam(0);
    }
}
