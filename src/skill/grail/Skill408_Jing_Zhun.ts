/*
 * Rolls the odds in parameter 0 and marks the passed hurt data itself, so its later users see
 * noDef.
 */
import type { HurtData } from "../../battle/vo/HurtData";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";

/** An attack may ignore defence. */
export class Skill408_Jing_Zhun extends AGrailSkill {
    override execute(packet: HurtData): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        packet.noDef = true;
        this.showName();
    }
}
