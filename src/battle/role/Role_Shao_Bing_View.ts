import { BaseRoleView } from "./BaseRoleView";

/** A builder hammers on without striking anybody. */
export class Role_Shao_Bing_View extends BaseRoleView {
    protected override changeAttack(): void {
        this.showWork(false);
    }
}
