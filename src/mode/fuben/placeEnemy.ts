/*
 * Helpers for dungeon enemies that need no class of their own: one creates and arms a unit, the
 * other changes how it looks.
 */
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { BaseHeroView } from "../../battle/role/BaseHeroView";
import type { BaseRole } from "../../battle/role/BaseRole";
import { SkillManaType } from "../../battle/role/SkillManaType";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { FilterUtils } from "../../core/utils/FilterUtils";

/** Creates an enemy unit, with a skill that it uses automatically. */
export function placeEnemy(vo: BattleVO, x: number, y: number, skillID = 0, level = 0): BaseRole {
    const role = RoleFactory.createRole(ConstRole.CAMP_ENEMY, vo, x, y, ConstRole.AI_STAND);
    // With the default zeros the unit gets no skill and no automatic use.
    if (skillID > 0 && level > 0) {
        role.skill.create(skillID, level);
        role.skill.setAuto(SkillManaType.SHARE);
    }
    return role;
}

/** Gives a copy its name and a blue tint. */
export function disguise({ view }: BaseRole, name: string, alpha: number): void {
    view.hurtEffect.defaultFilter = FilterUtils.newColorFilter(0, 50, 200, alpha);
    // Other kinds of view get the tint but no name.
    if (view instanceof BaseHeroView) view.txtName.text = name;
}
