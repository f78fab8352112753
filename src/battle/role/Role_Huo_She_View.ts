/*
 * Replaces only the AI_WIN animation, with stand0; as super is skipped there, it hides the head
 * bar itself.
 */
import { ConstRole, type RoleStatus } from "../ConstRole";
import { BaseRoleView } from "./BaseRoleView";

/** The fire snake does not cheer. */
export class Role_Huo_She_View extends BaseRoleView {
    override changeAnimation(status: RoleStatus): void {
        if (status === ConstRole.AI_WIN) {
            this.showAnimation("stand0");
            this.headBar.hide();
        } else super.changeAnimation(status);
    }
}
