import { RoleFactory } from "../../battle/factory/RoleFactory";
import type { BaseRole } from "../../battle/role/BaseRole";
import { DefineData } from "../../config/DefineData";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A hero of the ladder, with more health than in other battles. */
export function createFighter(camp: number, hero: HeroGameVO, x: number, y: number, health: number): BaseRole {
    const role = RoleFactory.createHero(camp, hero, x, y);
    role.vo.setHP(role.vo.baseHP.v * DefineData.SOLO_HERO_ARG[role.vo.mainAtt].v * health);
    return role;
}
