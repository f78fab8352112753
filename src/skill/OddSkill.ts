/*
 * Rolls the chance in parameter 0; on success countCrit runs first, then the subclass's
 * confirmExe, and last the skill's name pops up in the colour of its side.
 */
import { ConstRole } from "../battle/ConstRole";
import { MathUtils } from "../core/utils/MathUtils";
import { Ink } from "../engine/inks";
import { ASkill } from "./ASkill";

/** Acts with a certain chance, without cost. */
export class OddSkill extends ASkill {
    override execute(arg: unknown = null): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.countCrit();
        this.confirmExe(arg);
        this.owner?.word.addPop(this.baseInfo.name, this.camp === ConstRole.CAMP_FRIEND ? Ink.good : Ink.lack);
    }
}
