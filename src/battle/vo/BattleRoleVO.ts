/*
 * Fills a unit's base values from the numbered parameters of its record. The multipliers scale
 * health and attack and leave the other values alone. Positions matter: each index belongs to one
 * value, so the record and this list must change together.
 */
import type { ArgData } from "../../config/ArgData";
import { BattleVO } from "./BattleVO";

/** The values of an enemy, from its record. */
export class BattleRoleVO extends BattleVO {
    constructor(
        readonly argData: ArgData,
        hpMul = 1,
        atkMul = 1,
    ) {
        super(argData.id);
        const param = (index: number): number => argData.getParam(index);
        this.baseATK.setv(param(2) * atkMul);
        this.baseDefPhy.setv(param(3));
        this.baseDefMag.setv(param(4));
        this.baseMISS.setv(param(5));
        this.baseBeiPhy.setv(param(6));
        this.baseBeiMag.setv(param(7));
        this.baseCritPhy.setv(param(8));
        this.baseCritMag.setv(param(9));
        this.baseRePhy.setv(param(10));
        this.baseReMag.setv(param(11));
        this.baseROF.setv(param(12));
        this.baseSPD.setv(param(13));
        this.curMana.v = param(14);
        // Rounds up after scaling: 101 * 1.5 = 151.5 becomes 152.
        this.setHP(param(1) * hpMul);
        // Has to come last, because the current values are worked out from the base values set
        // above.
        this.updateAll();
    }
}
