import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";

/** Adds an enemy unit that was constructed by the caller instead of `RoleFactory`. */
export function joinEnemy(role: BaseRole, x: number, y: number): void {
    role.setLocation(x, y);
    role.move.backP.set(x, y);
    CampManager.instance.add(role);
    role.changeStatus(ConstRole.AI_STAND);
}
