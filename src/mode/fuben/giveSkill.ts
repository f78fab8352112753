import type { BaseRole } from "../../battle/role/BaseRole";
import type { ArgData } from "../../config/ArgData";

/** The skill of its record; whether it uses it by itself is another matter. */
export function giveSkill(role: BaseRole, { skillID, skillLv }: ArgData): void {
    if (skillID > 0 && skillLv > 0) role.skill.create(skillID, skillLv);
}
