/*
 * Parameter 0 gives the odds; on success the caster gains a new skill damage buff whose own first
 * parameter is parameter 1.
 */
import { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";
import { BuffData } from "../buff/BuffData";

/** Stacks skill damage without a limit. */
export class Skill407_Yao_Jue extends AGrailSkill {
    override execute(): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.caster.buff.add(new BuffData(Buff.SKILL_DAMAGE, this.getParam(2), [this.getParam(1)]));
        this.showName();
    }
}
