import { Buff } from "../../config/ids/Buff";
import { MathUtils } from "../../core/utils/MathUtils";
import { ASkill } from "../ASkill";
import { BuffData } from "../buff/BuffData";

/** May turn a share of the health into a shield, unless too little health is left. */
export class Skill413_Xian_Ji extends ASkill {
    override execute(): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        const { vo, buff } = this.caster;
        const share = this.getParam(1);
        if (Math.floor(100 * vo.hpPer) <= share) return;
        const { v: most } = vo.maxHP;
        vo.changeHP(-Math.min(vo.curHP.v - 1, Math.ceil((share * most) / 100)), true);
        buff.add(new BuffData(Buff.SHIELD, 99_999, [Math.ceil((this.getParam(2) * most) / 100)]));
        this.showName();
    }
}
