import type { HurtData } from "../../battle/vo/HurtData";
import { APetTalentSkill } from "../APetTalentSkill";

/** An attack may be impossible to dodge. */
export class Skill802_Po_Shan extends APetTalentSkill {
    override execute(packet: HurtData): void {
        if (this.succeeds()) packet.noMiss = true;
    }
}
