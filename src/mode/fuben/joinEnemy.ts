import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";

/** A boss or another unit with a class of its own takes its place on the other side. */
export function joinEnemy(role: BaseRole, x: number, y: number): void {
    role.setLocation(x, y);
    role.move.backP.set(x, y);
    CampManager.instance.add(role);
    role.changeStatus(ConstRole.AI_STAND);
}
