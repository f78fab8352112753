/*
 * When the roll succeeds, raises a flag on the caster's buff holder; nothing here lowers it again.
 */
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";

/** May reject a harmful buff. */
export class Skill417_Bi_You extends AGrailSkill {
    override execute(): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.caster.buff.immBad = true;
        this.showName();
    }
}
