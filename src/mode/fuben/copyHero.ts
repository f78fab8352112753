import { BattleVO } from "../../battle/vo/BattleVO";
import { fillBattleVO } from "../../battle/vo/fillBattleVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** How much of the original's health, attack and defences a copy has. */
export type CopyFactors = readonly [health: number, attack: number, defPhy: number, defMag: number];

/** A role with the values of one of the player's heroes. */
export function copyHero(hero: HeroGameVO, role: RoleInforVO | number, factors: CopyFactors, skinID = 0): BattleVO {
    const vo = new BattleVO(role, skinID);
    const [health, attack, defPhy, defMag] = factors;
    fillBattleVO(vo, hero, hero.mana.v);
    vo.setHP(hero.hp.v * health);
    vo.baseATK.setv(hero.attack.v * attack);
    vo.baseDefPhy.setv(hero.defend_phy.v * defPhy);
    vo.baseDefMag.setv(hero.defend_mag.v * defMag);
    vo.updateAll();
    return vo;
}
