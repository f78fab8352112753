import type { HurtData } from "../../battle/vo/HurtData";
import { APetTalentSkill } from "../APetTalentSkill";

/** Bites through armour. */
export class Skill803_Po_Jia extends APetTalentSkill {
    override execute(packet: HurtData): void {
        if (this.succeeds()) packet.noDef = true;
    }
}
