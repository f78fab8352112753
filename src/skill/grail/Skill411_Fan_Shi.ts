import { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";
import { BuffData } from "../buff/BuffData";

/** May curse the target, whose own skills then hurt it. */
export class Skill411_Fan_Shi extends AGrailSkill {
    override execute(): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.caster.curTarget?.buff.add(new BuffData(Buff.BACKLASH, this.getParam(2), [this.getParam(1)]));
        this.showName();
    }
}
