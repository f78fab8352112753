/*
 * Reduces the role's states to two clips: death has its own and also hides the head bar, and every
 * other state shows the standing one.
 */
import { ConstRole, type RoleStatus } from "../../battle/ConstRole";
import { BaseRoleView } from "../../battle/role/BaseRoleView";

/** The same clip for all states except death. */
export class Role_BaoXiangGuai_View extends BaseRoleView {
    override changeAnimation(status: RoleStatus): void {
        if (status === ConstRole.AI_DEAD) {
            this.showAnimation("dead0", false);
            this.headBar.hide();
        } else this.showAnimation("stand0");
    }
}
