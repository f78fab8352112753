import { BattleVO } from "../../battle/vo/BattleVO";
import { fillBattleVO } from "../../battle/vo/fillBattleVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { Role } from "../../config/ids/Role";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A unit with the stats of one of the player's heroes; the factors multiply health, attack and both defences. */
export function copyHero(hero: HeroGameVO, role: RoleInforVO | Role, factors: readonly number[], skinID = 0): BattleVO {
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
