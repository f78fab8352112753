/*
 * Copies the numbers of an attribute record one by one into the unit's own cells, so the two share
 * no cell afterwards.
 */
import type { ArmyAtts } from "../../model/hero/AttUtils";
import type { BattleVO } from "./BattleVO";

/** Takes over the values of a hero's, a troop's or a pet's record. */
export function fillBattleVO(vo: BattleVO, atts: ArmyAtts, mana = 0): void {
    vo.baseATK.setv(atts.attack.v);
    vo.baseDefPhy.setv(atts.defend_phy.v);
    vo.baseDefMag.setv(atts.defend_mag.v);
    vo.baseMISS.setv(atts.miss.v);
    vo.baseBeiPhy.setv(atts.bei_phy.v);
    vo.baseBeiMag.setv(atts.bei_mag.v);
    vo.baseCritPhy.setv(atts.crit_phy.v);
    vo.baseCritMag.setv(atts.crit_mag.v);
    vo.baseRePhy.setv(atts.reduce_phy.v);
    vo.baseReMag.setv(atts.reduce_mag.v);
    vo.baseSPD.setv(atts.speed.v);
    vo.baseROF.setv(atts.rof.v);
    // Mana is not read from the record: the caller passes it, and without it the unit starts at 0.
    vo.curMana.v = mana;
    vo.setHP(atts.hp.v);
    vo.updateAll();
}
