import { ConstRole, type RoleStatus } from "../ConstRole";
import { BaseRoleView } from "../role/BaseRoleView";

/** How a building looks: grey until it wakes. */
export class BaseBuildView extends BaseRoleView {
    override changeAnimation(status: RoleStatus): void {
        if (status === ConstRole.AI_GRAY) this.showAnimation("gray0");
        else if (status === ConstRole.AI_WIN) {
            this.showAnimation("stand0");
            this.headBar.hide();
        } else if (!WALKS.includes(status)) super.changeAnimation(status);
    }
}

/** States of moving units, for which buildings have no clips. */
const WALKS: readonly RoleStatus[] = [
    ConstRole.AI_OUT,
    ConstRole.AI_TRACK,
    ConstRole.AI_PATROL,
    ConstRole.AI_LOOKAT,
    ConstRole.AI_BACK,
    ConstRole.AI_ESCAPE,
    ConstRole.AI_TD_PATH,
    ConstRole.AI_ANIMAL,
];
