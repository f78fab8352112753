import type { RoleGather } from "../gather/RoleGather";
import { BaseRoleView } from "./BaseRoleView";

/** A gatherer works at the same pace, whatever its rate of fire; without anything to gather it fights. */
export class Role_Gather_View extends BaseRoleView {
    protected override changeAttack(): void {
        if ((this._owner as RoleGather).isActive) this.showWork(true);
        else super.changeAttack();
    }
}
