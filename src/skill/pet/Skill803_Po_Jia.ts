/*
 * Marks the passed packet itself on success; otherwise its noDef stays as it was.
 */
import type { HurtData } from "../../battle/vo/HurtData";
import { APetTalentSkill } from "../APetTalentSkill";

/** An attack may ignore defence. */
export class Skill803_Po_Jia extends APetTalentSkill {
    override execute(packet: HurtData): void {
        if (this.succeeds()) packet.noDef = true;
    }
}
