import type { BaseRole } from "../../battle/role/BaseRole";
import type { ArgData } from "../../config/ArgData";

/** Adds the skill of a unit's record; the caller decides whether the unit uses it automatically. */
export function giveSkill(role: BaseRole, { skillID, skillLv }: ArgData): void {
    if (skillID > 0 && skillLv > 0) role.skill.create(skillID, skillLv);
}
