import type { HurtData } from "../../battle/vo/HurtData";
import { APetTalentSkill } from "../APetTalentSkill";

/** Nobody gets out of its way. */
export class Skill802_Po_Shan extends APetTalentSkill {
    override execute(packet: HurtData): void {
        if (this.succeeds()) packet.noMiss = true;
    }
}
